import { Held } from '../../example-tools/held'
import { Text } from '../text/text'
import { SavedDetailsTab } from './saved-details-tab'

export default [
  {
    name: 'switching',
    element: (
      <Held<string> start="saved">
        {(tab, change) => (
          <SavedDetailsTab
            savedTabTitle="Saved addresses"
            newTabTitle="Add new address"
            savedTabChildren={<Text>Two saved addresses</Text>}
            newTabChildren={<Text>An empty form</Text>}
            selectedTab={tab}
            onTabPress={change}
          />
        )}
      </Held>
    ),
  },
  {
    name: 'nothing saved',
    element: (
      <SavedDetailsTab
        savedTabTitle="Saved addresses"
        newTabTitle="Add new address"
        newTabChildren={<Text>An empty form</Text>}
        selectedTab="new"
        disabledTabs={['saved']}
      />
    ),
  },
]
