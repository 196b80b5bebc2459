/*
 * Shows the plans' benefits as a card with heads, a list of rows that can be extended, and buttons
 * for the documents, with the terms below. A single test for rabbits picks the heads, columns,
 * rows, documents and terms, so that these always belong together. The rows are drawn by UspRow,
 * which needs the columns in the order of the cells.
 */
import { Button, ShowMoreList, Text, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { Band } from '@/components/info-page/info-page'
import type { BlockProps } from '@/features/pet-insurance/block'
import { insurancePicture } from '@/features/pet-insurance/insurance-picture'
import { useTranslation } from '@/i18n/use-translation'
import { openPage } from '@/navigation/ways-out'

import { forLife } from './plan-column'
import { bothPlans, UspRow } from './usp-row'
import { catAndDogRows, rabbitRows } from './usp-rows'
import { PlanHeadings, RabbitHeading } from './usp-table-headings'

/**
 * The label and hint are text keys, the hint under accessibilityHint. The file is also the key of
 * its button, so it must be unique within its list.
 */
type Document = { file: string; label: string; hint: string; variant?: 'outlined' }

/**
 * Both buttons carry the same label, so the hint is what tells them apart when read aloud.
 */
const catAndDogDocuments: Document[] = [
  { file: 'EssentialTandCs.pdf', label: 'productInfo', hint: 'essentialTerms' },
  { file: 'OngoingHelp.pdf', label: 'productInfo', hint: 'ongoingHelp' },
]
/**
 * A lone document fills the row, as its view flexes with no neighbour.
 */
const rabbitDocuments: Document[] = [
  { file: 'RabbitTandCs.pdf', label: 'fullProductInfo', hint: 'rabbitTerms', variant: 'outlined' },
]

/**
 * The title is shown unless switched off, as the tabbed table does because it has its own.
 */
type UspTableProps = BlockProps & { showTitle?: boolean }

/** What the insurer's plans give, benefit by benefit. */
export function UspTable({ currentPage, showTitle = true }: UspTableProps) {
  const { t } = useTranslation()
  // Any other page, and no page at all, gets the table for cats and dogs: KITTEN and MULTI see
  // both plans.
  const isRabbit = currentPage === 'RABBIT'
  // Must fit the rows: one cell a line for rabbits, two for the others. With two columns, a rabbit
  // row would show a tick for the second plan, as its cell is missing.
  const columns = isRabbit ? [forLife] : bothPlans
  return (
    <Band>
      {showTitle ? <Heading textAlign="center">{t('PetPlan.UspTable.title')}</Heading> : null}
      <View
        padding="lg"
        borderRadius={8}
        bgColor="#fff"
        testID="usp-table"
        gap="xxl"
        style={{ boxShadow: '0 4px 16px rgba(0, 0, 0, .14)' }}
      >
        {isRabbit ? <RabbitHeading /> : <PlanHeadings />}
        <ShowMoreList
          data={isRabbit ? rabbitRows : catAndDogRows}
          renderItem={(row) => <UspRow row={row} columns={columns} />}
          mode="outlined"
          showMoreThreshold={4}
          footerComponent={
            <View row gap="md">
              {(isRabbit ? rabbitDocuments : catAndDogDocuments).map(({ file, label, hint, variant }) => (
                <View key={file} flex>
                  <Button
                    label={t(`PetPlan.UspTable.${label}`)}
                    accessibilityHint={t(`PetPlan.UspTable.accessibilityHint.${hint}`)}
                    size="small"
                    theme="black"
                    variant={variant ?? 'filled'}
                    iconName="ArrowDownFill"
                    iconOnRight
                    onPress={() => openPage(insurancePicture(file))}
                  />
                </View>
              ))}
            </View>
          }
        />
      </View>
      <Text variant="legal" textAlign="center">
        {t(isRabbit ? 'PetPlan.UspTable.rabbitTerms' : 'PetPlan.UspTable.catDogTerms')}
      </Text>
    </Band>
  )
}
