import type { ComponentProps, ReactNode } from 'react'

import { colours, View } from '@/components/design-system'

import { PetForm } from './pet-form'
import { PetFormPage } from './pet-form-page'

type PetFormScreenProps = ComponentProps<typeof PetForm> & {
  testID?: string
  /** Stands under the form. */
  footer?: ReactNode
}

/** The pet form as a screen of its own. */
export const PetFormScreen = ({ testID, footer, ...form }: PetFormScreenProps) => (
  <View flex bgColor={colours.neutral.white.value}>
    <PetFormPage verticalOffset={250} testID={testID}>
      <View column="form" paddingHorizontal="lg" paddingTop="lg" paddingBottom="jumbo" gap="xxl">
        <PetForm {...form} />
        {footer}
      </View>
    </PetFormPage>
  </View>
)
