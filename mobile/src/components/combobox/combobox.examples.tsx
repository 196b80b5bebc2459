/*
 * Shows the field offering breeds while text is typed, and the field with an error. The combobox
 * doesn't hold the text: Held does, and the options are filtered from it.
 */
import { Held } from '../../example-tools/held'
import { Combobox } from './combobox'

const breeds = [
  'Beagle',
  'Bearded Collie',
  'Bedlington Terrier',
  'Belgian Malinois',
  'Bichon Frise',
  'Border Collie',
  'Border Terrier',
  'Boston Terrier',
  'Boxer',
]

/**
 * Typing "bo" leaves Border Collie, Border Terrier, Boston Terrier and Boxer. Picking one passes
 * its label to `change`, so it becomes the field's text.
 */
export default [
  {
    name: 'offers matches while typing',
    element: (
      <Held start="">
        {(value, change) => (
          <Combobox
            label="Breed"
            value={value}
            onChangeText={change}
            onOutsidePress={() => undefined}
            options={breeds
              .filter((breed) => breed.toLowerCase().includes(value.toLowerCase()))
              .map((label) => ({ label, value: label, onPress: () => change(label) }))}
          />
        )}
      </Held>
    ),
  },
  {
    name: 'error',
    element: <Combobox label="Breed" onChangeText={() => undefined} error="Please choose a breed" />,
  },
]
