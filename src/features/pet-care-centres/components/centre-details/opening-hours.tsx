import type { OpeningTime } from '@/api/contract/pet-care-centres'
import { InfoSection, OpeningTimes } from '@/components/design-system'
import { formatOpeningTimes } from '@/features/pet-care-centres/format-opening-times'
import { useTranslation } from '@/i18n/use-translation'

type OpeningHoursProps = {
  openingTimes: readonly OpeningTime[] | undefined
  is24Hr?: boolean | undefined
}

export function OpeningHours({ openingTimes, is24Hr }: OpeningHoursProps) {
  const { t } = useTranslation()
  if (!is24Hr && !openingTimes?.length) return null
  return (
    <InfoSection icon="ClockOutline" label={t('PetCareCentre.accordion.openingTimesTitle')}>
      <OpeningTimes openingTimes={formatOpeningTimes(openingTimes, is24Hr)} />
    </InfoSection>
  )
}
