/*
 * Shows a heading, a stack of three reasons and a button for a quote. Each reason is a key with
 * two texts: limit gives the tile's title and limitMore its subtitle, so a new reason needs both.
 */
import { TileStack } from '@/components/design-system'
import { Band } from '@/components/info-page/info-page'
import { useTranslation } from '@/i18n/use-translation'

import { GetQuoteButton } from './get-quote-button'
import { RichHeading } from './rich-text'

/** Three reasons. */
export function WhyPetplan() {
  const { t } = useTranslation()
  return (
    <Band>
      <RichHeading i18nKey="PetPlan.chooseBlock.title" />
      <TileStack
        data={(['penalty', 'limit', 'claims'] as const).map((reason) => ({
          title: t(`PetPlan.chooseBlock.${reason}`),
          subtitle: t(`PetPlan.chooseBlock.${reason}More`),
        }))}
      />
      <GetQuoteButton alignSelf="center" />
    </Band>
  )
}
