/*
 * Puts tabs for dog, cat and rabbit above one benefits table and passes the chosen pet to it as
 * its page. The title stands above the tabs, so the table is told to leave out its own.
 */
import { useState } from 'react'

import { Tabs, View } from '@/components/design-system'
import { Heading } from '@/components/info-page/heading'
import { useTranslation } from '@/i18n/use-translation'

import { UspTable } from './usp-table'

/**
 * The order of the tabs. In lower case each id also ends the key of its label: DOG uses
 * Options.dog.
 */
const pets = ['DOG', 'CAT', 'RABBIT'] as const

/** The same table for each of the pets, under tabs. It stays as far open as it was. */
export function TabbedMultiPetsTable() {
  const { t } = useTranslation()
  // Starts with dogs. A pressed tab's id is looked up in pets, which gives it back its narrow
  // type; an id that is not found leaves the choice as it was.
  const [selected, setSelected] = useState<(typeof pets)[number]>('DOG')
  return (
    <View>
      <View column="page" paddingHorizontal="lg" gap="xl">
        <Heading textAlign="center">{t('PetPlan.UspTable.title')}</Heading>
        <Tabs
          options={pets.map((id) => ({ id, label: t(`PetPlan.UspTable.Options.${id.toLowerCase()}`) }))}
          selectedTab={selected}
          onTabPress={(id) => setSelected(pets.find((pet) => pet === id) ?? selected)}
          accessibilityLabel={t('PetPlan.UspTable.Options.accessibilityLabel')}
        />
      </View>
      <UspTable currentPage={selected} showTitle={false} />
    </View>
  )
}
