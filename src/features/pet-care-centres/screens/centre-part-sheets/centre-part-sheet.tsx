import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'

import type { OpeningTime, PetCareCentreDetails } from '@/api/contract/pet-care-centres'
import { colours, Icon, spacing, View, type IconName } from '@/components/design-system'
import { AccordionSubtitle } from '@/features/pet-care-centres/components/centre-details/accordion-subtitle'
import { useGetPetCentreQuery } from '@/features/pet-care-centres/pet-care-centres-api'
import { useInsetsOrFallbackBottomPadding } from '@/features/pet-care-centres/use-insets-or-fallback-bottom-padding'
import { ModalHeader } from '@/navigation/headers/modal-header'

type PartView = {
  logo: IconName
  logoWidth: number
  openingTimes: readonly OpeningTime[] | undefined
  is24Hr?: boolean | undefined
  details: ReactNode
}

type CentrePartSheetProps = {
  title: string
  locationId: string
  /** Nothing when the centre lacks the part. */
  viewOf: (centre: PetCareCentreDetails) => PartView | undefined
}

/** One part of a centre, over the page of the centre. */
export function CentrePartSheet({ title, locationId, viewOf }: CentrePartSheetProps) {
  const { data } = useGetPetCentreQuery(locationId)
  const paddingBottom = useInsetsOrFallbackBottomPadding(spacing.sm)
  const part = data && viewOf(data)
  return (
    <View flex bgColor={colours.neutral.white.value}>
      <ModalHeader title={title} />
      <View height={1} bgColor={colours.neutral.smoke.value} />
      <ScrollView
        // Else Android moves the sheet in its place.
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ padding: spacing.lg, paddingBottom, gap: spacing.lg }}
      >
        {part ? (
          <>
            <Icon name={part.logo} width={part.logoWidth} height={40} />
            {part.openingTimes ? (
              <AccordionSubtitle openingTimes={part.openingTimes} is24Hr={part.is24Hr} />
            ) : null}
            {part.details}
          </>
        ) : null}
      </ScrollView>
    </View>
  )
}
