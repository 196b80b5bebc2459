import { useState } from 'react'
import { Keyboard } from 'react-native'

import { useToast } from '@/components/design-system'
import {
  placeOfText,
  useLazySearchPetCareCentresQuery,
} from '@/features/pet-care-centres/pet-care-centres-api'
import { useTranslation } from '@/i18n/use-translation'

import { explain, follow, noHistory, type Filters } from './no-results'
import { usePosition, type Position } from './use-position'

type InitialFilters = Partial<Filters>

const none: Filters = { retail: false, vets: false, groom: false }
const all: Filters = { retail: true, vets: true, groom: true }
const minimumLength = 4

/** Finds centres by a text or by the device's position. */
export const useStoreFinder = (initialFilters?: InitialFilters) => {
  const { t } = useTranslation()
  const toast = useToast()
  const [location, setText] = useState('')
  const [filters, setFilters] = useState<Filters>(initialFilters ? { ...none, ...initialFilters } : all)
  const [selectedTab, setSelectedTab] = useState('list')
  const { position, isLocating, locate, drop } = usePosition()
  const [search, { data, isFetching }] = useLazySearchPetCareCentresQuery()

  const now = { data, filters, searchTerm: location, isFetching }
  const [history, setHistory] = useState(noHistory)
  const followed = follow(history, now)
  if (followed !== history) setHistory(followed)

  const showError = (message: string) => toast.show({ message, variant: 'error', dismissable: true })

  const run = async (wanted: Filters, place: ReturnType<typeof placeOfText> | Position) => {
    const { error } = await search({ ...wanted, ...place })
    if (error) showError(t('Common.errors.generic'))
  }

  return {
    data,
    emptyBecauseOf: explain(followed, now),
    filters,
    isLoading: isFetching && !data,
    isLocating,
    location,
    selectedTab,
    setSelectedTab,
    setLocation: (text: string) => {
      setText(text)
      if (text.trim()) drop()
    },
    clearLocation: () => setText(''),
    onSearchPress: () => {
      Keyboard.dismiss()
      if (location.trim().length < minimumLength) showError(t('StoreFinder.locationRequired'))
      else void run(filters, placeOfText(location))
    },
    onLocationPress: async () => {
      const here = await locate()
      if (here) await run(filters, here)
    },
    toggleFilter: (key: keyof Filters) => {
      const wanted = { ...filters, [key]: !filters[key] }
      setFilters(wanted)
      void run(wanted, position ?? placeOfText(location))
    },
  }
}
