import type { ProductGuide } from '@/api/contract/product'
import { Stack } from '@/components/design-system'
import { HTMLText } from '@/components/html-text/html-text'
import { GuideTable } from '@/features/product/components/guide-table/guide-table'

/** A guide's texts belong to its table: without rows nothing of it shows. */
export const GuideWithTable = ({ guide: { table, introduction, footer } }: { guide: ProductGuide }) =>
  table?.rows.length ? (
    <Stack spacing="md">
      <GuideTable headers={table.headers} rows={table.rows} />
      {introduction ? <HTMLText text={introduction} /> : null}
      {footer ? <HTMLText text={footer} /> : null}
    </Stack>
  ) : null
