import { useState } from 'react'
import { Keyboard } from 'react-native'

import type { LookupAddress } from '@/api/contract/checkout'
import { useLatest } from '@/components/use-latest'
import { useLazyGetAddressesQuery, useLazyGetAddressQuery } from '@/features/customer/address-lookup-api'
import { useTranslation } from '@/i18n/use-translation'
import { postcodeIn } from '@/validation/postcode'

type Message = 'failedToFindAddresses' | 'noAddressesFound' | 'invalidPostcode'

/** Looks up the addresses of a postcode while it is typed, and the whole of the one that is picked. */
export const useAddressCombobox = (onAddressSelection: (address: LookupAddress) => void) => {
  const { t } = useTranslation()
  const [addressValue, setAddressValue] = useState('')
  const [message, setMessage] = useState<Message>()
  const [loading, setLoading] = useState(false)
  const [getAddresses, { currentData: options = [] }] = useLazyGetAddressesQuery()
  const [getAddress] = useLazyGetAddressQuery()

  // An answer counts only while nothing was asked or typed after it.
  const begin = useLatest()

  const onChangeText = async (text: string) => {
    const isLatest = begin()
    setAddressValue(text)
    const isPostcode = postcodeIn(text) !== undefined
    setLoading(isPostcode)
    setMessage(isPostcode || !text ? undefined : 'invalidPostcode')
    if (!isPostcode) return
    const { data, isError } = await getAddresses(text.replace(/\s/g, ''))
    if (!isLatest()) return
    setLoading(false)
    if (isError) setMessage('failedToFindAddresses')
    else if (!data?.length) setMessage('noAddressesFound')
  }

  const pick = async (id: string) => {
    const isLatest = begin()
    // Not when the answer comes: by then somebody may type elsewhere.
    Keyboard.dismiss()
    setLoading(true)
    const { data } = await getAddress(id)
    if (!isLatest()) return
    setLoading(false)
    if (data) onAddressSelection(data)
    else setMessage('failedToFindAddresses')
  }

  return {
    addressValue,
    comboboxOptions: options.map(({ id, label }) => ({ value: id, label, onPress: () => void pick(id) })),
    lookupMessage: message && t(`AddressCombobox.${message}`),
    loading,
    onChangeText,
  }
}
