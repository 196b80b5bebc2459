import { Held } from '../../example-tools/held'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { PetProfileCard } from './pet-profile-card'

const details = <Text style={{ padding: 16 }}>Border Terrier, 4 years, 7.5 kg</Text>

export default [
  {
    name: 'choosing a pet',
    element: (
      <Held start="mabel">
        {(chosen, onRadioPress) => (
          <Stack spacing="md">
            <PetProfileCard
              name="Mabel"
              petType="Cat"
              planStatus="Active"
              radioButtonProps={{ petId: 'mabel', selected: chosen === 'mabel', onRadioPress }}
            >
              {details}
            </PetProfileCard>
            <PetProfileCard
              name="Biscuit the Third of Macclesfield"
              petType="Dog"
              radioButtonProps={{ petId: 'biscuit', selected: chosen === 'biscuit', onRadioPress }}
            >
              {details}
            </PetProfileCard>
          </Stack>
        )}
      </Held>
    ),
  },
  {
    name: 'always open',
    element: (
      <PetProfileCard name="Biscuit" petType="Dog" initialExpanded allowExpansion={false}>
        {details}
      </PetProfileCard>
    ),
  },
]
