import type { ReactNode } from 'react'

import { Tabs } from '../tabs/tabs'
import { View } from '../view/view'

export type SavedDetailsTabId = 'saved' | 'new'

export type SavedDetailsTabProps = {
  savedTabTitle: string
  newTabTitle: string
  savedTabChildren?: ReactNode
  newTabChildren?: ReactNode
  selectedTab?: string | undefined
  /** Tabs that can't be chosen. */
  disabledTabs?: readonly string[] | undefined
  onTabPress?: ((tab: SavedDetailsTabId) => void) | undefined
}

/** Lets a customer choose between saved details and new ones. */
export function SavedDetailsTab({
  savedTabTitle,
  newTabTitle,
  savedTabChildren,
  newTabChildren,
  selectedTab,
  disabledTabs = [],
  onTabPress,
}: SavedDetailsTabProps) {
  return (
    <View testID="saved-details-tabs">
      <Tabs
        accessibilityLabel="Select details to display"
        accessibilityHint="Select a tab to show that option"
        options={[
          { label: savedTabTitle, id: 'saved', disabled: disabledTabs.includes('saved') },
          { label: newTabTitle, id: 'new', disabled: disabledTabs.includes('new') },
        ]}
        selectedTab={selectedTab}
        onTabPress={(id) => onTabPress?.(id === 'saved' ? 'saved' : 'new')}
      />
      <View marginVertical="lg" gap="md">
        {selectedTab === 'saved' ? savedTabChildren : selectedTab === 'new' ? newTabChildren : null}
      </View>
    </View>
  )
}
