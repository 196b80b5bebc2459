import { useState } from 'react'

import { Text } from '../text/text'
import { ExpandableScreenSection } from './expandable-screen-section'

function Section({ label, open = false }: { label: string; open?: boolean }) {
  const [selected, setSelected] = useState(open)
  return (
    <ExpandableScreenSection label={label} selected={selected} onPress={() => setSelected(!selected)}>
      <Text>Chicken 42%, sweet potato, peas, salmon oil, minerals.</Text>
    </ExpandableScreenSection>
  )
}

export default [
  { name: 'closed', element: <Section label="Ingredients" /> },
  { name: 'open', element: <Section label="Ingredients and analytical constituents of this recipe" open /> },
]
