import { TovenwickGroomingDetails } from '@/features/pet-care-centres/components/centre-details/part-details'
import { CentrePage } from '@/features/pet-care-centres/components/centre-page/centre-page'
import { SinglePart } from '@/features/pet-care-centres/components/centre-page/single-part'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

/** A grooming salon that stands alone. */
export function Clipwell({ route }: { route: RouteOf<'Clipwell'> }) {
  const { t } = useTranslation()
  return (
    <CentrePage locationId={route.params.locationId}>
      {(centre) =>
        centre.clipwell ? (
          <SinglePart
            centre={centre}
            part={centre.clipwell}
            heading={t('Clipwell.groomServices.whatsAtThisVets')}
            servicesTitle={t('Clipwell.storeServices.title')}
            services={centre.clipwell.services}
          >
            <TovenwickGroomingDetails salon={centre.clipwell} />
          </SinglePart>
        ) : null
      }
    </CentrePage>
  )
}
