import { Text } from '../text/text'
import { InfoSection } from './info-section'

export default [
  {
    name: 'titled block',
    element: (
      <InfoSection label="Contact details" icon="CallOutline">
        <Text>0345 300 0000</Text>
      </InfoSection>
    ),
  },
]
