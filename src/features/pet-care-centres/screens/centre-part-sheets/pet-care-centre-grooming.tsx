import { TovenwickGroomingDetails } from '@/features/pet-care-centres/components/centre-details/part-details'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

import { CentrePartSheet } from './centre-part-sheet'

type Props = { route: RouteOf<'PetCareCentreGrooming'> }

export function PetCareCentreGrooming({ route }: Props) {
  const { t } = useTranslation()
  return (
    <CentrePartSheet
      title={t('PetCareCentreGrooming.title')}
      locationId={route.params.locationId}
      viewOf={({ clipwell }) =>
        clipwell && {
          logo: 'TovenwickGrooming',
          logoWidth: 60,
          openingTimes: clipwell.openingTimes,
          details: <TovenwickGroomingDetails salon={clipwell} />,
        }
      }
    />
  )
}
