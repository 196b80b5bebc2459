import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { api } from '@/api/api'
import type { CustomerDiscount, VoucherDetails } from '@/api/contract/discounts'
import { appInsightsApiLogger } from '@/api/logger'
import type { RootState } from '@/app/store'
import { selectBasketId } from '@/features/basket/basket-slice'
import { config, isOn } from '@/platform/config'

type Discounts = { discounts: CustomerDiscount[] }
type DiscountsRequest = {
  /** Isn't sent: it keeps the answers of different customers apart. */
  globalCustomerId: string
  excludeInstoreVouchersAndShowApply?: boolean
}

export const vouchersApi = api.injectEndpoints({
  endpoints: (build) => ({
    getDiscounts: build.query<Discounts, DiscountsRequest>({
      queryFn: async ({ excludeInstoreVouchersAndShowApply: onlineOnly }, { getState }, _options, send) => {
        if (!isOn(config.SHOW_VOUCHERS)) return { data: { discounts: [] } }
        const basketId = selectBasketId(getState() as RootState)
        const url = 'api/v1/discounts/customer-discount/me'
        const { data, error, meta } = await send({ url, ...(basketId && { params: { basketId } }) })
        if (error) return { error }
        const status = meta?.response?.status ?? 0
        if (status !== 200) return { error: { status, data } satisfies FetchBaseQueryError }
        const { discounts } = data as Discounts
        return {
          data: {
            discounts: onlineOnly
              ? discounts.filter(({ validIn }) => !validIn.includes('Instore only'))
              : discounts,
          },
        }
      },
      providesTags: ['Discounts'],
      onQueryStarted: (_, { queryFulfilled }) =>
        appInsightsApiLogger('PROMOTIONS_API_GET_DISCOUNTS', queryFulfilled),
    }),
    getVoucherDetails: build.query<VoucherDetails, { customerDiscountId: string }>({
      // The barcode's height and width.
      query: ({ customerDiscountId }) =>
        `api/v1/discounts/customer-discount/me/discount/${customerDiscountId}/160/310`,
      providesTags: ['Discount'],
    }),
  }),
})

export const { useGetDiscountsQuery } = vouchersApi
