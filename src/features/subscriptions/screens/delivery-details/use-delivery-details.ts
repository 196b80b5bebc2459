import { useState } from 'react'

import type { DeliveryMethod, PlanDeliveryBody } from '@/api/contract/subscriptions'
import type { SavedDetailsTabId } from '@/components/design-system'
import { checkedValues } from '@/components/form-screen/checked-values'
import { useSave } from '@/components/form-screen/use-save'
import type { CollectionStore } from '@/features/checkout/components/click-and-collect/collection-stores'
import {
  useAddDeliveryAddressMutation,
  usePostPrimaryAddressMutation,
} from '@/features/customer/addresses-api'
import {
  useDeliveryDetailsForm,
  type DeliveryDetailsFormValues,
} from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useStoreOnce } from '@/features/customer/use-store-once'
import { useUpdateDeliveryDetailsMutation } from '@/features/subscriptions/subscriptions-api'
import { useOpenPlans } from '@/features/subscriptions/use-open-plans'
import { usePlanNow } from '@/features/subscriptions/use-plan-now'
import { useTranslation } from '@/i18n/use-translation'
import type { AccountStackParams } from '@/navigation/routes'
import { useAppSelector } from '@/store/hooks'

/** The plan goes there already: nothing has to be sent. */
const unchanged = { data: null }

/** Its fields tell what is wrong. */
const incomplete = 'The address is incomplete'

const useNewAddress = () => {
  const form = useDeliveryDetailsForm()
  const [addDeliveryAddress] = useAddDeliveryAddressMutation()
  const store = useStoreOnce(({ checkbox, mobileNumber, ...address }: DeliveryDetailsFormValues) =>
    addDeliveryAddress({
      ...address,
      phoneNumber: mobileNumber,
      isPrimary: false,
      isReusable: Boolean(checkbox),
    }),
  )
  return { form, store }
}

export const useDeliveryDetails = ({
  subscriptionId,
  deliveryType,
  addressId: initialAddressId = '',
  storeDetails,
}: AccountStackParams['DeliveryDetailsScreen']) => {
  const { t } = useTranslation()
  const openPlans = useOpenPlans()
  const [updateDeliveryDetails] = useUpdateDeliveryDetailsMutation()
  const [postPrimaryAddress] = usePostPrimaryAddressMutation()
  const customerId = useAppSelector(selectCustomerId) ?? ''
  const { readPlan } = usePlanNow(subscriptionId)
  const { form, store } = useNewAddress()
  const initialStore =
    storeDetails?.name && storeDetails.address && storeDetails.geolocation ? storeDetails : undefined

  const [method, setMethod] = useState(deliveryType)
  const [addressId, setAddressId] = useState(initialAddressId)
  const [newDefaultId, setNewDefaultId] = useState('')
  const [chosenStore, setChosenStore] = useState<CollectionStore>()
  const [tab, setTab] = useState<SavedDetailsTabId>('saved')
  const [isSearching, setIsSearching] = useState(!initialStore)

  const isCollected = method === 'ClickAndCollect'
  const storeId = (isSearching ? chosenStore : initialStore)?.locationId ?? ''

  const sendTo = async (place: PlanDeliveryBody) => {
    // Another tab may have sent it elsewhere since this screen was opened.
    const { data: now, error } = await readPlan()
    if (!now) return { error }
    const { deliveryMethod = 'HomeDelivery', deliveryAddress, storeDetails } = now
    const current =
      deliveryMethod === 'HomeDelivery' ? deliveryAddress?.deliveryAddressId : storeDetails?.locationId
    return place.deliveryMethod === deliveryMethod && place.deliveryAddressId === current
      ? unchanged
      : updateDeliveryDetails({ subscriptionId, ...place })
  }

  const deliver = async () => {
    const entered = tab === 'new' ? await checkedValues(form) : undefined
    if (tab === 'new' && !entered) return { error: incomplete }
    const id = entered ? await store(entered) : addressId
    if (!id) return { error: 'There is no address' }
    if (!entered && id === newDefaultId) {
      const { error } = await postPrimaryAddress({ addressId: id, customerId })
      if (error) return { error }
    }
    return sendTo({ deliveryMethod: 'HomeDelivery', locationId: null, deliveryAddressId: id })
  }

  const { save, isSaving, error } = useSave({
    send: async () =>
      isCollected
        ? sendTo({ deliveryMethod: 'ClickAndCollect', locationId: storeId, deliveryAddressId: storeId })
        : deliver(),
    onSaved: () =>
      openPlans({
        successNotificationMessage: t('Account.updateSubscriptionAddress.deliveryMethodUpdated'),
      }),
    onFailed: (reason) =>
      reason === incomplete ? undefined : t('Account.ManagePlanScreen.updateSubscriptionError'),
  })

  return {
    form,
    method,
    setMethod: (chosen: DeliveryMethod) => {
      setMethod(chosen)
      // The list of addresses begins anew, without the mark.
      setNewDefaultId('')
    },
    initialStore,
    addressId,
    setAddressId,
    toggleNewDefault: (id: string) => setNewDefaultId(id === newDefaultId ? '' : id),
    tab,
    setTab,
    isSearching,
    search: () => setIsSearching(true),
    chosenStore,
    selectStore: (store: CollectionStore | undefined) => setChosenStore(store),
    canSave: !isCollected || Boolean(storeId),
    save,
    isSaving,
    error,
  }
}
