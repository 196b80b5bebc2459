import type { FetchBaseQueryError } from '@reduxjs/toolkit/query'

import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type { CustomerDiscount, VoucherDetails } from '@/api/contract/discounts'
import { stripUndefinedFromObject } from '@/api/guards'
import { records } from '@/api/logger'
import type { RootState } from '@/app/store'
import { config, isOn } from '@/platform/config'
import { VOUCHER_PLACEHOLDER_IMAGE_URI } from '@/platform/config/links'

type Discounts = { discounts: CustomerDiscount[] }
type DiscountsRequest = {
  /** Isn't sent: it keeps the answers of different customers apart. */
  globalCustomerId: string
  excludeInstoreVouchersAndShowApply?: boolean
}

const pathOf = (customerDiscountId: string) =>
  `api/v1/discounts/customer-discount/me/discount/${encodeURIComponent(customerDiscountId)}`

export const canBeUsedOnline = ({ validIn }: Pick<CustomerDiscount, 'validIn'>) =>
  !validIn.includes('Instore only')

export const vouchersApi = api.injectEndpoints({
  endpoints: (build) => ({
    getDiscounts: build.query<Discounts, DiscountsRequest>({
      queryFn: async ({ excludeInstoreVouchersAndShowApply: onlineOnly }, { getState }, _options, send) => {
        if (!isOn(config.SHOW_VOUCHERS)) return { data: { discounts: [] } }
        const basketId = (getState() as RootState).basket.basketId
        const url = 'api/v1/discounts/customer-discount/me'
        const { data, error, meta } = await send({ url, ...(basketId && { params: { basketId } }) })
        if (error) return { error }
        const status = meta?.response?.status ?? 0
        if (status !== 200) return { error: { status, data } satisfies FetchBaseQueryError }
        const { discounts: held = [] } = data as Partial<Discounts>
        const discounts = held.map((voucher) => ({
          ...voucher,
          image: VOUCHER_PLACEHOLDER_IMAGE_URI,
        }))
        return { data: { discounts: onlineOnly ? discounts.filter(canBeUsedOnline) : discounts } }
      },
      providesTags: ['Discounts'],
      onQueryStarted: records('PROMOTIONS_API_GET_DISCOUNTS'),
    }),
    getVoucherDetails: build.query<VoucherDetails, { customerDiscountId: string }>({
      // The barcode's height and width.
      queryFn: asks({
        request: ({ customerDiscountId }) => `${pathOf(customerDiscountId)}/160/310`,
        status: 200,
        read: (body) => body as VoucherDetails,
      }),
      providesTags: ['Discount'],
    }),
    getOffers: build.query<unknown, Record<string, string | undefined> | void>({
      query: (params) => ({
        url: 'api/v1/discounts/discounts/top-offers',
        ...(params && { params: stripUndefinedFromObject(params) }),
      }),
      onQueryStarted: records('PROMOTIONS_API_GET_OFFERS'),
    }),
    setVoucherSeen: build.mutation<unknown, string>({
      query: (customerDiscountId) => ({ url: `${pathOf(customerDiscountId)}/seen`, method: 'POST' }),
      invalidatesTags: ['Discounts', 'Discount'],
      onQueryStarted: records('PROMOTIONS_API_SET_VOUCHER_SEEN'),
    }),
  }),
})

export const { useGetDiscountsQuery, useGetVoucherDetailsQuery } = vouchersApi
