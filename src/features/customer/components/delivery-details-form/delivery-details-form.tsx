import { useFormContext } from 'react-hook-form'

import { Stack } from '@/components/design-system'

import {
  AddressFormWithLookup,
  type AddressFormWithLookupProps,
} from '../address-form/address-form-with-lookup'
import { PersonalDetailsForm } from '../personal-details-form/personal-details-form'
import type { PersonalDetailsValues } from '../personal-details-form/use-personal-details-form'

type DeliveryDetailsFormProps = AddressFormWithLookupProps & { mobileSupportText?: string | undefined }

/** Who gets a delivery, and where. It stands inside the provider of a `useDeliveryDetailsForm`. */
export function DeliveryDetailsForm({ mobileSupportText, ...address }: DeliveryDetailsFormProps) {
  const { control } = useFormContext<PersonalDetailsValues>()
  return (
    <Stack spacing="lg" testID="delivery-details-form">
      <PersonalDetailsForm control={control} mobileSupportText={mobileSupportText} />
      <AddressFormWithLookup {...address} />
    </Stack>
  )
}
