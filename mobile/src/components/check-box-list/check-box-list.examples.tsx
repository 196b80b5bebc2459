/*
 * Shows the searchable list with its ticks held outside it. Held keeps the array of chosen labels,
 * and each drawing derives every box's `checked` from that array.
 */
import { Held } from '../../example-tools/held'
import { CheckBoxList } from './check-box-list'

const brands = [
  'Barkwell',
  'Brightwhisker',
  'Cloverpaw',
  'Copperbowl',
  'Fernhollow',
  'Goldentail',
  'Hazelmoor',
]

/**
 * The counts are worked out from the position: 128 for the first brand, 111 for the second and 26
 * for the seventh.
 */
export default [
  {
    name: 'with a search',
    element: (
      <Held<string[]> start={['Barkwell']}>
        {(chosen, change) => (
          <CheckBoxList
            showSearch
            searchPlaceholder="Find a brand"
            searchNoResultsMessage="No brands found"
            checkBoxList={brands.map((label, index) => ({
              label,
              accessibilityLabel: label,
              count: 128 - index * 17,
              checked: chosen.includes(label),
              // Flips one label in a new array: from ['Barkwell'], pressing Cloverpaw adds it, and
              // pressing Barkwell then leaves ['Cloverpaw'].
              onPress: () =>
                change(chosen.includes(label) ? chosen.filter((one) => one !== label) : [...chosen, label]),
            }))}
          />
        )}
      </Held>
    ),
  },
]
