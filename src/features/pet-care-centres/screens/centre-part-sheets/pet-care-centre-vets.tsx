import { VeltanoDetails } from '@/features/pet-care-centres/components/centre-details/part-details'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { CentrePartSheet } from './centre-part-sheet'

export function PetCareCentreVets({ route }: { route: RouteOf<'PetCareCentreVets'> }) {
  const { t } = useTranslation()
  return (
    <CentrePartSheet
      title={t('PetCareCentreVets.title')}
      locationId={route.params.locationId}
      viewOf={({ veltano }) =>
        veltano && {
          logo: 'VeltanoLogoDarkHorizontal',
          logoWidth: 120,
          openingTimes: veltano.openingTimes,
          is24Hr: veltano.is24Hr,
          details: <VeltanoDetails practice={veltano} />,
        }
      }
    />
  )
}
