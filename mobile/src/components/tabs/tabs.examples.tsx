import { Held } from '../../example-tools/held'
import { Tabs, type TabsProps } from './tabs'

const Switching = (look: Omit<TabsProps, 'selectedTab' | 'onTabPress'>) => (
  <Held<string | undefined> start={look.options[0]?.label}>
    {(tab, change) => <Tabs {...look} selectedTab={tab} onTabPress={change} />}
  </Held>
)

export default [
  { name: 'two', element: <Switching options={[{ label: 'Active plans' }, { label: 'Cancelled plans' }]} /> },
  {
    name: 'underlined, long labels, one disabled',
    element: (
      <Switching
        underlined
        options={[
          { label: 'Top categories' },
          { label: 'All categories for dogs and puppies' },
          { label: 'Offers', disabled: true },
        ]}
      />
    ),
  },
]
