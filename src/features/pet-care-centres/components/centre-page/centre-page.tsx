import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import type { PetCareCentreDetails } from '@/api/contract/pet-care-centres'
import { colours, spacing } from '@/components/design-system'
import { ErrorMessage } from '@/components/error-message/error-message'
import { useGetPetCentreQuery } from '@/features/pet-care-centres/pet-care-centres-api'

import { StoreDetailsLoading } from './store-details-loading'

type CentrePageProps = { locationId: string; children: (centre: PetCareCentreDetails) => ReactNode }

/** The page of a centre, or of the one part it has, once its record is there. */
export function CentrePage({ locationId, children }: CentrePageProps) {
  const { data, isError } = useGetPetCentreQuery(locationId)
  const content = () => {
    if (isError) return <ErrorMessage />
    return data ? children(data) : <StoreDetailsLoading />
  }
  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: colours.neutral.white.value }}
      contentContainerStyle={{ paddingBottom: spacing.xxl }}
      testID="centre-page"
    >
      {content()}
    </ScrollView>
  )
}
