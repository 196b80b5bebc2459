import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { Keyboard } from 'react-native'

import { useToast } from '@/components/design-system'
import { useLatest } from '@/components/use-latest'
import {
  selectClickAndCollectGeolocation,
  setClickAndCollectGeolocation,
  type Geolocation,
} from '@/features/checkout/checkout-slice'
import {
  selectCustomerRecentLocationSearch,
  setCustomerRecentLocationSearch,
} from '@/features/customer/customer-slice'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { placeOfText } from '@/features/pet-care-centres/pet-care-centres-api'
import { useTranslation } from '@/i18n/use-translation'
import { getDevicePosition } from '@/platform/location'
import { reasonOf } from '@/platform/location/failures'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

import type { CollectionStore } from './collection-stores'
import { useStoreSearch, type Place, type StoreSearchSettings } from './use-store-search'

export type ClickAndCollectSettings = StoreSearchSettings & {
  preselectedStore?: CollectionStore | undefined
  /** Told of each choice, and whether the shopper has pressed for it: their preferred store is chosen by itself. */
  onSelectStore?: ((store: CollectionStore | undefined, isPressed: boolean) => void) | undefined
}

const minimumLength = 3
const positionTimeout = 20_000

const isTooShort = (text: string) => text.trim().length < minimumLength
const placeOfPosition = ({ latitude, longitude }: Geolocation) => ({
  latitude: latitude.toFixed(10),
  longitude: longitude.toFixed(10),
})

/** Finds stores by a text or by the device's position, and keeps which one is chosen. */
export const useClickAndCollect = ({
  preselectedStore,
  onSelectStore,
  ...settings
}: ClickAndCollectSettings) => {
  const { t } = useTranslation()
  const dispatch = useAppDispatch()
  const toast = useToast()
  const remembered = useAppSelector(selectCustomerRecentLocationSearch)
  const previousGeolocation = useAppSelector(selectClickAndCollectGeolocation)
  const preferredStoreId = useGetCustomerQuery().data?.preferredPetCareCentreId

  const [enteredLocation, setEnteredLocation] = useState(remembered ?? '')
  const [selectedStore, setSelectedStore] = useState(preselectedStore)
  const [expandedStore, setExpandedStore] = useState('')
  const [isRefused, setIsRefused] = useState(false)
  const [startsAtOnce] = useState(
    !preselectedStore && (previousGeolocation !== undefined || !isTooShort(enteredLocation)),
  )
  const { load, search, recheck, clearFailure, ...found } = useStoreSearch(settings, startsAtOnce)

  // The record may arrive while a search runs.
  const preferred = useRef(preferredStoreId)
  useEffect(() => {
    preferred.current = preferredStoreId
  }, [preferredStoreId])

  const select = (store: CollectionStore | undefined, isPressed = false) => {
    setSelectedStore(store)
    onSelectStore?.(store, isPressed)
  }

  /** Only one that can supply the products; where nobody asked for that, none is chosen unasked. */
  const selectPreferred = (stores: CollectionStore[] | undefined) => {
    const store = stores?.find(({ locationId }) => locationId === preferred.current)
    if (store?.availability) select(store)
  }

  const begin = useLatest()
  /** The choice that searches have put aside: it comes back when they find nothing else to choose. */
  const putAside = useRef<CollectionStore>(undefined)
  const find = async (locate: () => Place | Promise<Place>) => {
    const isLatest = begin()
    putAside.current = selectedStore ?? putAside.current
    // Nothing goes to a store that is no longer on the screen.
    if (selectedStore) select(undefined)
    setIsRefused(false)
    const stores = await search(locate)
    if (!isLatest()) return false
    const former = putAside.current
    putAside.current = undefined
    if (!former) selectPreferred(stores)
    else if (!stores) select(former)
    return stores !== undefined
  }

  const findStoreByLocation = async () => {
    if (isTooShort(enteredLocation)) {
      setIsRefused(true)
      return
    }
    dispatch(setCustomerRecentLocationSearch(enteredLocation))
    Keyboard.dismiss()
    if (await find(() => placeOfText(enteredLocation))) dispatch(setClickAndCollectGeolocation(undefined))
  }

  const locate = async () => {
    try {
      return await getDevicePosition(positionTimeout)
    } catch (error) {
      logErrorToAppInsights(
        { name: 'Vorne: Geolocation Error', message: reasonOf(error) },
        { description: 'Vorne: error on geolocation press on delivery screen' },
      )
      toast.show({ message: (error as Error).message, variant: 'error' })
      throw error
    }
  }

  const handleLocationIconPress = async () => {
    let position: Geolocation | undefined
    const isFound = await find(async () => {
      position = await locate()
      return placeOfPosition(position)
    })
    if (isFound) dispatch(setClickAndCollectGeolocation(position))
  }

  const start = useEffectEvent(async () => {
    if (!startsAtOnce) return
    const place = previousGeolocation ? placeOfPosition(previousGeolocation) : placeOfText(enteredLocation)
    selectPreferred(await load(() => place))
  })
  useEffect(() => void start(), [])

  const checkAgain = useEffectEvent(() => {
    if (!preselectedStore || settings.hideAvailability) return
    void recheck(preselectedStore).then((isSupplied) => {
      if (!isSupplied) select(undefined)
    })
  })
  useEffect(() => checkAgain(), [])

  const errorKey =
    isRefused || (enteredLocation !== '' && isTooShort(enteredLocation))
      ? 'Delivery.minimumQueryLengthError'
      : found.hasFailed && 'Delivery.errorFindingStores'

  return {
    ...found,
    enteredLocation,
    expandedStore,
    preferredStoreId,
    previousGeolocation,
    selectedStore,
    searchBarErrorText: errorKey ? t(errorKey) : '',
    findStoreByLocation,
    handleLocationIconPress,
    handleLocationEntry: (text: string) => {
      setIsRefused(false)
      clearFailure()
      setEnteredLocation(text)
    },
    handleClearPress: () => {
      dispatch(setCustomerRecentLocationSearch(null))
      setIsRefused(false)
      clearFailure()
      setEnteredLocation('')
    },
    handleCardPress: (store: CollectionStore) =>
      select(store.locationId === selectedStore?.locationId ? undefined : store, true),
    handleShowDetailsPress: (locationId: string) =>
      setExpandedStore(locationId === expandedStore ? '' : locationId),
  }
}
