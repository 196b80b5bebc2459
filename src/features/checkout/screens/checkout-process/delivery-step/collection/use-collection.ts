import { useState } from 'react'

import { hasData } from '@/api/guards'
import { useToast } from '@/components/design-system'
import {
  usePatchSelectedStoreMutation,
  useSaveCollectionPersonalDetailsMutation,
} from '@/features/checkout/checkout-api'
import {
  completeClickAndCollect,
  type SelectedStore,
  setContactDetails,
} from '@/features/checkout/checkout-slice'
import { usePersonalDetailsForm } from '@/features/registration/components/personal-details-form/use-personal-details-form'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch, useAppSelector } from '@/store/hooks'

import { useGivenContact } from '../use-given-contact'

/** The store that the order is collected from, and by whom. */
export const useCollection = () => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const [selectedStore, setSelectedStore] = useState(
    useAppSelector((state) => state.checkout.clickAndCollectSelectedStore),
  )
  const [isLoading, setIsLoading] = useState(false)
  const [saveCollectionPersonalDetails] = useSaveCollectionPersonalDetailsMutation()
  const [patchSelectedStore] = usePatchSelectedStoreMutation()
  const { control, formState, handleSubmit } = usePersonalDetailsForm(useGivenContact())

  const handleSelectStore = (store?: SelectedStore) => {
    setSelectedStore(store)
    // A failure isn't told: the store is sent again with the personal details.
    if (store) void patchSelectedStore(store)
  }

  const submitForm = handleSubmit(async ({ firstName, lastName, mobileNumber }) => {
    if (!selectedStore || isLoading) return
    setIsLoading(true)
    const contact = { firstName, lastName, phoneNumber: mobileNumber }
    const details = await saveCollectionPersonalDetails(contact)
    const store = await patchSelectedStore(selectedStore)
    setIsLoading(false)
    if (hasData(details) && hasData(store)) {
      dispatch(setContactDetails(contact))
      dispatch(completeClickAndCollect())
    } else toast.show({ message: t('Delivery.apiError'), variant: 'error', dismissable: false })
  })

  return {
    t,
    selectedStore,
    handleSelectStore,
    control,
    submitForm,
    isButtonEnabled: formState.isValid,
    isLoading,
  }
}
