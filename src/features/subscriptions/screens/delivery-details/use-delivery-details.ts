import { useRef, useState } from 'react'

import type { SavedDetailsTabId } from '@/components/design-system'
import { checkedValues } from '@/components/form-screen/checked-values'
import { useSave } from '@/components/form-screen/use-save'
import { useAddDeliveryAddressMutation } from '@/features/customer/addresses-api'
import {
  useDeliveryDetailsForm,
  type DeliveryDetailsFormValues,
} from '@/features/customer/components/delivery-details-form/use-delivery-details-form'
import { useUpdateDeliveryDetailsMutation } from '@/features/customer/subscriptions-api'
import { useOpenPlans } from '@/features/customer/use-open-plans'
import { useTranslation } from '@/i18n/use-translation'
import type { AccountStackParams } from '@/navigation/routes'

/** The plan stays where it was: nothing has to be sent. */
const unchanged = { data: null }

/** Its fields tell what is wrong. */
const incomplete = 'The address is incomplete'

/** Stores the address that is typed in, once however often the plan's change fails afterwards. */
const useNewAddress = () => {
  const form = useDeliveryDetailsForm()
  const [addDeliveryAddress] = useAddDeliveryAddressMutation()
  const stored = useRef<{ id: string; entered: string }>(undefined)
  const store = async (values: DeliveryDetailsFormValues) => {
    const { checkbox, mobileNumber, ...address } = values
    const entered = JSON.stringify(values)
    if (stored.current?.entered === entered) return stored.current.id
    const { data } = await addDeliveryAddress({
      ...address,
      phoneNumber: mobileNumber,
      isPrimary: false,
      isReusable: Boolean(checkbox),
    })
    stored.current = data && { id: data.id, entered }
    return data?.id
  }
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
  const { form, store } = useNewAddress()
  const initialStore =
    storeDetails?.name && storeDetails.address && storeDetails.geolocation ? storeDetails : undefined
  const initialStoreId = initialStore?.locationId ?? undefined

  const [method, setMethod] = useState(deliveryType)
  const [addressId, setAddressId] = useState(initialAddressId)
  const [storeId, setStoreId] = useState(initialStoreId)
  const [tab, setTab] = useState<SavedDetailsTabId>('saved')
  const [isSearching, setIsSearching] = useState(!initialStore)

  const isCollected = method === 'ClickAndCollect'

  const collect = (locationId: string) =>
    method === deliveryType && locationId === initialStoreId
      ? unchanged
      : updateDeliveryDetails({
          subscriptionId,
          deliveryMethod: 'ClickAndCollect',
          locationId,
          deliveryAddressId: locationId,
        })

  const deliver = async () => {
    const entered = tab === 'new' ? await checkedValues(form) : undefined
    if (tab === 'new' && !entered) return { error: incomplete }
    const id = entered ? await store(entered) : addressId
    if (!id) return { error: 'There is no address' }
    if (method === deliveryType && id === initialAddressId) return unchanged
    return updateDeliveryDetails({
      subscriptionId,
      deliveryMethod: 'HomeDelivery',
      locationId: null,
      deliveryAddressId: id,
    })
  }

  const { save, isSaving, error } = useSave({
    send: async () => (isCollected ? collect(storeId ?? '') : deliver()),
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
    setMethod,
    initialStore,
    addressId,
    setAddressId,
    setTab,
    isSearching,
    search: () => setIsSearching(true),
    selectStore: (chosen: { locationId: string } | undefined) => setStoreId(chosen?.locationId),
    canSave: !isCollected || Boolean(storeId),
    save,
    isSaving,
    error,
  }
}
