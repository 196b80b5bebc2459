import { useState } from 'react'

import type { PetCareCentreSearchResult } from '@/api/contract/pet-care-centres'
import { useLatest } from '@/components/use-latest'
import { useCollectionDateMutation } from '@/features/availability/availability-api'
import {
  useLazySearchPetCareCentresQuery,
  type PetCareCentreSearchParams,
} from '@/features/pet-care-centres/pet-care-centres-api'

import { toCollectionStores, type CollectionStore } from './collection-stores'

export type StoreSearchSettings = {
  products: { productId: string; quantity: number }[]
  basketTotal: number
  inStoreOnly: boolean
  hideAvailability: boolean
}
export type Place = Pick<PetCareCentreSearchParams, 'postcode' | 'city' | 'latitude' | 'longitude'>

type Result = {
  found: PetCareCentreSearchResult[]
  taken: number
  stores: CollectionStore[]
  /** No other search has begun since. */
  isLatest: () => boolean
}

const pageSize = 3

/** The stores near a place, a few at a time. Only the latest search is ever shown. */
export const useStoreSearch = (settings: StoreSearchSettings, startsAtOnce: boolean) => {
  const [searchCentres] = useLazySearchPetCareCentresQuery()
  const [askForDates] = useCollectionDateMutation()
  const [result, setResult] = useState<Result>()
  const [isLoading, setIsLoading] = useState(startsAtOnce)
  const [isLoadingMore, setIsLoadingMore] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const begin = useLatest()

  const take = async (centres: PetCareCentreSearchResult[]): Promise<CollectionStore[]> => {
    if (settings.hideAvailability || !centres.length) return centres
    const { collectionDateOptionDetails } = await askForDates({
      lineItems: settings.products,
      petCareCentreIds: centres.map(({ locationId }) => locationId),
      totalOrderValue: settings.basketTotal,
      inStoreOnly: settings.inStoreOnly,
    }).unwrap()
    return toCollectionStores(centres, collectionDateOptionDetails)
  }

  /** Gives the first stores, or nothing when it failed or another search came after it. */
  const load = async (locate: () => Place | Promise<Place>) => {
    const isLatest = begin()
    try {
      const place = await locate()
      if (!isLatest()) return undefined
      const answer = await searchCentres({ ...place, retail: true, vets: false, groom: false }).unwrap()
      const found = answer.petCareCentres
      const stores = await take(found.slice(0, pageSize))
      if (!isLatest()) return undefined
      setIsLoading(false)
      if (!stores.length && found.length <= pageSize) {
        setHasFailed(true)
        return undefined
      }
      setResult({ found, taken: pageSize, stores, isLatest })
      return stores
    } catch {
      // The requests record their own failures.
      if (!isLatest()) return undefined
      setIsLoading(false)
      setHasFailed(true)
      return undefined
    }
  }

  /** As `load`, in place of what was shown before. */
  const search = (locate: () => Place | Promise<Place>) => {
    setIsLoading(true)
    setIsLoadingMore(false)
    setHasFailed(false)
    setResult(undefined)
    return load(locate)
  }

  /** Whether a store chosen earlier still has everything. One that lacks something by now is shown with it. */
  const recheck = async (store: CollectionStore) => {
    const isLatest = begin()
    const [now] = await take([store]).catch(() => [])
    if (!now || now.availability || !isLatest()) return true
    setResult({ found: [store], taken: 1, stores: [now], isLatest })
    return false
  }

  const showMore = async () => {
    if (!result || isLoadingMore) return
    const { isLatest } = result
    setIsLoadingMore(true)
    setHasFailed(false)
    try {
      const taken = result.taken + pageSize
      const more = await take(result.found.slice(result.taken, taken))
      if (isLatest()) setResult({ ...result, taken, stores: [...result.stores, ...more] })
    } catch {
      if (isLatest()) setHasFailed(true)
    }
    if (isLatest()) setIsLoadingMore(false)
  }

  return {
    stores: result?.stores,
    hasMore: result !== undefined && result.taken < result.found.length,
    isLoading,
    isLoadingMore,
    hasFailed,
    clearFailure: () => setHasFailed(false),
    load,
    search,
    recheck,
    showMore,
  }
}
