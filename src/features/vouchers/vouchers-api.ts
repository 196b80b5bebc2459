import { asks } from '@/api/answers'
import { api } from '@/api/api'
import type { CustomerDiscount, VoucherDetails } from '@/api/contract/discounts'
import { isRefused, stripUndefinedFromObject } from '@/api/guards'
import { records } from '@/api/logger'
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

const list = 'api/v1/discounts/customer-discount/me'

const readDiscounts = asks({
  request: (_: DiscountsRequest, _id, { basket: { basketId } }) =>
    basketId ? { url: list, params: { basketId } } : list,
  status: 200,
  none: {},
  read: (body, _, { excludeInstoreVouchersAndShowApply: onlineOnly }): Discounts => {
    const { discounts: held = [] } = body as Partial<Discounts>
    const discounts = held.map((voucher) => ({ ...voucher, image: VOUCHER_PLACEHOLDER_IMAGE_URI }))
    return { discounts: onlineOnly ? discounts.filter(canBeUsedOnline) : discounts }
  },
})

const askDiscounts: typeof readDiscounts = (argument, api, options, send) =>
  readDiscounts(argument, api, options, async (request) => {
    const answer = await send(request)
    // It may be the basket that is refused: it was ordered, or has expired.
    return request !== list && isRefused(answer.error) ? send(list) : answer
  })

export const vouchersApi = api.injectEndpoints({
  endpoints: (build) => ({
    getDiscounts: build.query<Discounts, DiscountsRequest>({
      queryFn: (...asked) =>
        isOn(config.SHOW_VOUCHERS) ? askDiscounts(...asked) : { data: { discounts: [] } },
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
