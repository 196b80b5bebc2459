import { VeltanoDetails } from '@/features/pet-care-centres/components/centre-details/part-details'
import { CentrePage } from '@/features/pet-care-centres/components/centre-page/centre-page'
import { SinglePart } from '@/features/pet-care-centres/components/centre-page/single-part'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

/** A vet practice that stands alone. */
export function Veltano({ route }: { route: RouteOf<'Veltano'> }) {
  const { t } = useTranslation()
  return (
    <CentrePage locationId={route.params.locationId}>
      {(centre) =>
        centre.veltano ? (
          <SinglePart
            centre={centre}
            part={centre.veltano}
            heading={t('Veltano.vetsServices.whatsAtThisVets')}
            servicesTitle={t('Veltano.storeServices.title')}
            services={centre.veltano.services?.length ? centre.veltano.services : undefined}
          >
            <VeltanoDetails practice={centre.veltano} />
          </SinglePart>
        ) : null
      }
    </CentrePage>
  )
}
