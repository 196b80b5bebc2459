import { useFormState } from 'react-hook-form'

import { checkedValues } from '@/components/form-screen/checked-values'
import { useSaveLatest } from '@/components/use-save-latest'
import {
  usePatchSelectedStoreMutation,
  useSaveCollectionPersonalDetailsMutation,
} from '@/features/checkout/checkout-api'
import {
  completeClickAndCollect,
  setContactDetails,
  type SelectedStore,
} from '@/features/checkout/checkout-slice'
import { queueDeliverySave } from '@/features/checkout/delivery-queue'
import { contactOf } from '@/features/customer/components/personal-details-form/use-personal-details-form'
import { useTranslation } from '@/i18n/use-translation'
import { useAppDispatch } from '@/store/hooks'

import { explainRefusal, type DeliverySending, type SendingResult } from '../use-send-delivery'
import type { Collector } from './use-collector'

/** The store that the order is collected from, and by whom. */
export const useCollection = (
  { form, selectedStore, setSelectedStore }: Collector,
  { sendDelivery, ...sending }: DeliverySending,
) => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const [saveCollectionPersonalDetails] = useSaveCollectionPersonalDetailsMutation()
  const [patchSelectedStore] = usePatchSelectedStoreMutation()
  const store = useSaveLatest(patchSelectedStore, queueDeliverySave)
  const { isValid } = useFormState({ control: form.control })

  const send = async (): Promise<SendingResult> => {
    const person = await checkedValues(form)
    if (!person || !selectedStore) return 'faulty'
    const contact = contactOf(person)
    const details = await saveCollectionPersonalDetails(contact)
    const answer = await store.choose(selectedStore)
    if (details.error || !answer || answer.error) return explainRefusal(details.error ?? answer?.error)
    return () => {
      dispatch(setContactDetails(contact))
      dispatch(completeClickAndCollect())
    }
  }

  return {
    t,
    ...sending,
    selectedStore,
    handleSelectStore: (chosen?: SelectedStore) => {
      setSelectedStore(chosen)
      // A failure isn't told: the store is sent again with the personal details.
      if (chosen) void store.choose(chosen)
    },
    control: form.control,
    isButtonEnabled: isValid,
    submitForm: () => void sendDelivery(send),
  }
}
