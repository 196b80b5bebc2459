/*
 * Draws one benefit of the table: its title, a button for the explanation if there is one, and
 * below them a cell per plan. UspRow deals the flat list of cells out over the columns, line by
 * line, and Cell turns each into words or a tick. The cells carry no plan name, so their order
 * must match the order of the columns.
 */
import { Pressable } from 'react-native'

import { Icon, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

import { openExplanation } from './open-explanation'
import { essential, forLife, type PlanColumn } from './plan-column'
import type { UspTableRow } from './usp-rows'

type CellProps = { column: PlanColumn; cell: NonNullable<UspTableRow['cells']>[number] | undefined }

/** What a plan gives. Read aloud, it says which plan: the columns' heads are far above. */
function Cell({ column, cell }: CellProps) {
  const { t } = useTranslation()
  // Amounts are shown as written and anything else is a text key: £3,000 stays, while perIllness
  // is looked up under PetPlan.UspTable.
  const say = (text: string) => (text.startsWith('£') ? text : t(`PetPlan.UspTable.${text}`))
  // The cost comes first and is drawn bold, then the body if there is one. Without a cell the list
  // is empty, which gives the tick and the spoken word for included.
  const words = cell ? [cell.cost, cell.body].filter((text) => text !== undefined).map(say) : []
  return (
    <View
      flex
      center
      padding="md"
      borderRadius={8}
      bgColor={column.light}
      accessible
      role="img"
      accessibilityLabel={`${t(`PetPlan.UspTable.${column.name}`)}: ${words.join(' ') || t('PetPlan.UspTable.accessibilityLabel.included')}`}
    >
      {cell ? (
        words.map((word, index) => (
          <Text
            key={word}
            type={index ? 'body' : 'brand'}
            variant={index ? 'legal' : 'caption'}
            bold={!index}
            textAlign="center"
          >
            {word}
          </Text>
        ))
      ) : (
        <Icon name="TickFill" />
      )}
    </View>
  )
}

/** A benefit, and what each plan gives for it. */
export function UspRow({ row: { text, info, cells }, columns }: { row: UspTableRow; columns: PlanColumn[] }) {
  const { t } = useTranslation()
  const title = t(`PetPlan.UspTable.${text}`)
  const lines = Math.ceil((cells?.length ?? 1) / columns.length)
  return (
    <View role="group" accessibilityLabel={title} gap="sm">
      <View row centerV justifyContent="space-between" gap="sm">
        <Text bold style={{ flexShrink: 1 }}>
          {title}
        </Text>
        {info ? (
          <Pressable
            role="button"
            hitSlop={12}
            accessibilityLabel={t('PetPlan.UspTable.accessibilityLabel.infoIcon', { title })}
            accessibilityHint={t('PetPlan.UspTable.accessibilityHint.infoIcon', { title })}
            onPress={() => openExplanation(title, t(`PetPlan.UspTable.${info}`))}
          >
            <Icon name="InfoOutline" height={20} />
          </Pressable>
        ) : null}
      </View>
      {Array.from({ length: lines }, (_, line) => (
        <View key={line} row gap="md">
          {columns.map((column, index) => (
            <Cell key={column.name} column={column} cell={cells?.[line * columns.length + index]} />
          ))}
        </View>
      ))}
    </View>
  )
}

/**
 * The order decides which cell belongs to which plan: the first of each pair is essential, the
 * second forLife. PlanHeadings sets its heads in the same order.
 */
export const bothPlans = [essential, forLife]
