import { createApi } from '@reduxjs/toolkit/query/react'

import { withCleanAnswers } from '@/api/clean-answers'
import { prepareHeaders } from '@/api/headers'
import { createBaseQueryWithReauth } from '@/api/reauth'
import { serverAt } from '@/api/server'
import { config } from '@/platform/config'

/** One block of a page. Its other fields depend on its kind. */
type LegacyContentBlock = Record<string, unknown>
/** A page's blocks under the names by which the page refers to them. */
export type LegacyContentPage = Record<string, LegacyContentBlock>

type ContentRecord = { contentLink?: { id?: number | string } }
type ChildRecord = LegacyContentBlock & { contentName: string }

export const contentQueryMapper = (children: ChildRecord[]): LegacyContentPage =>
  Object.fromEntries(children.map(({ contentName, ...block }) => [contentName, block]))

/** The retailer's older content service. */
export const cmsLegacyApi = createApi({
  reducerPath: 'cms',
  baseQuery: createBaseQueryWithReauth(withCleanAnswers(serverAt(config.CMS_API_BASE, { prepareHeaders }))),
  // In effect for the life of the process.
  keepUnusedDataFor: 100_000_000,
  endpoints: (build) => ({
    getContent: build.query<LegacyContentPage, string>({
      queryFn: async (slug, _api, _options, baseQuery) => {
        const found = await baseQuery({ url: '', params: { contentUrl: `/content/${slug}`, expand: '*' } })
        if (found.error) return { error: found.error }
        const id = (found.data as ContentRecord[] | null)?.[0]?.contentLink?.id
        if (!id) {
          const error = 'The requested page did not have a corresponding content link ID'
          return { error: { status: 400, data: { error } } }
        }
        const children = await baseQuery({ url: `/${id}/children`, params: { expand: '*' } })
        if (children.error) return { error: children.error }
        return { data: contentQueryMapper(children.data as ChildRecord[]) }
      },
    }),
  }),
})

export const { useGetContentQuery } = cmsLegacyApi
