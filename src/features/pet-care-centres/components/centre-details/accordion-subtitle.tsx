import type { OpeningTime } from '@/api/contract/pet-care-centres'
import { getStoreOpeningDetails, Text, type StoreOpeningStatus } from '@/components/design-system'
import type { TextKey } from '@/i18n/text-key'
import { Trans } from '@/i18n/trans'
import { useTranslation } from '@/i18n/use-translation'

const keys: Record<StoreOpeningStatus, TextKey> = {
  open24Hours: 'PetCareCentre.accordion.open24Hours',
  open: 'PetCareCentre.accordion.open',
  closingSoon: 'PetCareCentre.accordion.open',
  closed: 'PetCareCentre.accordion.closed',
  openingLater: 'PetCareCentre.accordion.closed',
}

type AccordionSubtitleProps = { openingTimes: readonly OpeningTime[]; is24Hr?: boolean | undefined }

/** Says whether a part of a centre is open today. */
export function AccordionSubtitle({ openingTimes, is24Hr = false }: AccordionSubtitleProps) {
  const { t } = useTranslation()
  if (!is24Hr && !openingTimes.length) return null
  const { status, openingTime, closingTime } = getStoreOpeningDetails(openingTimes, is24Hr)
  // A place that never opens has no time to tell.
  if (status === 'closed' && !openingTime) return <Text variant="caption">{t('Common.closed')}</Text>
  return (
    <Text variant="caption">
      <Trans
        i18nKey={keys[status]}
        values={{ opensAt: openingTime ?? '', closesAt: closingTime ?? '' }}
        components={{ Bold: <Text variant="caption" bold /> }}
      />
    </Text>
  )
}
