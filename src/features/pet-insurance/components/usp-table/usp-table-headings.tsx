/*
 * Draws the coloured heads of the benefits table: two side by side for cats and dogs, one for
 * rabbits. Each has an info button that opens the explanation sheet. The heads take text keys
 * rather than finished texts, and InfoIcon translates them when they are needed.
 */
import { Pressable } from 'react-native'

import { colours, Icon, Text, View } from '@/components/design-system'
import type { KeyUnder } from '@/i18n/text-key'
import { useTranslation } from '@/i18n/use-translation'

import { RichText } from '../rich-text'
import { openExplanation } from './open-explanation'
import { essential, forLife, type PlanColumn } from './plan-column'

const white = colours.neutral.white.value

/**
 * The title and info are keys directly under PetPlan.UspTable and become the sheet's two texts.
 * The label is looked up twice, under accessibilityLabel and accessibilityHint, so it must exist
 * in both.
 */
function InfoIcon({ title, info, label }: { title: string; info: string; label: string }) {
  const { t } = useTranslation()
  return (
    <Pressable
      role="button"
      hitSlop={12}
      accessibilityLabel={t(`PetPlan.UspTable.accessibilityLabel.${label}`)}
      accessibilityHint={t(`PetPlan.UspTable.accessibilityHint.${label}`)}
      onPress={() => openExplanation(t(`PetPlan.UspTable.${title}`), t(`PetPlan.UspTable.${info}`))}
    >
      <Icon name="InfoOutline" height={20} color={white} />
    </Pressable>
  )
}

type PlanHeadingProps = {
  column: PlanColumn
  text: KeyUnder<'PetPlan.UspTable'>
  info: string
  label: string
}

/**
 * Both heads flex, so they share the row's width equally. The column gives the background and,
 * through its name, the title of the sheet.
 */
const PlanHeading = ({ column, text, info, label }: PlanHeadingProps) => (
  <View flex centerH padding="md" borderRadius={8} bgColor={column.dark} gap="sm">
    <InfoIcon title={column.name} info={info} label={label} />
    <RichText i18nKey={`PetPlan.UspTable.${text}`} variant="caption" color={white} textAlign="center" />
  </View>
)

/** Names the two plans side by side. */
export function PlanHeadings() {
  // The circle with the word between the plans lies in a layer stretched over the whole row. That
  // layer lets touches through; otherwise it would cover the info buttons.
  const { t } = useTranslation()
  return (
    <View row gap="xxl">
      <PlanHeading column={essential} text="shortTerm" info="productTypeInfo" label="essentialPlan" />
      <PlanHeading column={forLife} text="ongoing" info="coveredForLifeInfo" label="coveredForLife" />
      <View absolute center top={0} right={0} bottom={0} left={0} pointerEvents="none">
        <View center width={40} height={40} borderRadius={20} bgColor={white}>
          <Text variant="caption">{t('PetPlan.UspTable.or')}</Text>
        </View>
      </View>
    </View>
  )
}

/** Names the one plan that there is for rabbits. */
export function RabbitHeading() {
  // Uses the dark colour of forLife, the one column that the rabbits' rows are drawn with.
  const { t } = useTranslation()
  return (
    <View row center padding="md" borderRadius={8} bgColor={forLife.dark} gap="md">
      <Text variant="caption" bold color={white}>
        {t('PetPlan.UspTable.coveredForLife')}
      </Text>
      <InfoIcon title="coveredForLife" info="coveredForLifeMultiInfo" label="coveredForLife" />
    </View>
  )
}
