import { Held } from '../../example-tools/held'
import { SavedAddress } from './saved-address'

const words = {
  default: 'Default',
  rightIconText: 'Edit',
  rightIconA11yText: 'Edit address details',
  saveAsDefault: 'Save as default delivery address',
}

const addresses = [
  {
    id: 'a',
    firstName: 'Priya',
    lastName: 'Shah',
    phoneNumber: '07700 900123',
    line1: '14 Orchard Way',
    city: 'Bristol',
    postcode: 'BS1 4DJ',
    isPrimary: true,
  },
  {
    id: 'b',
    firstName: 'Maximiliana-Josephine',
    lastName: 'Featherstonehaugh-Cholmondeley',
    line1: 'Flat 12, The Old Biscuit Factory',
    line2: '200 Great Western Industrial Estate Road',
    city: 'Newcastle upon Tyne',
    postcode: 'NE1 4ST',
  },
  { id: 'c', line1: '3 Mill Lane', city: 'York', postcode: 'YO1 7HH', isPrimary: true },
]

export default [
  {
    name: 'choosing',
    element: (
      <Held start="b">
        {(chosen, change) => (
          <Held start={false}>
            {(primary, tick) =>
              addresses.map((address) => (
                <SavedAddress
                  key={address.id}
                  address={address}
                  selected={address.id === chosen}
                  onSelect={({ id }) => change(id)}
                  onRightIconPress={() => undefined}
                  saveAsPrimary={primary}
                  onSaveAsPrimaryToggle={() => tick(!primary)}
                  translationStrings={words}
                />
              ))
            }
          </Held>
        )}
      </Held>
    ),
  },
  {
    name: 'managing',
    element: (
      <SavedAddress
        presentation="pressable"
        address={{ id: 'd', line1: '3 Mill Lane', city: 'York', postcode: 'YO1 7HH' }}
        onRightIconPress={() => undefined}
        translationStrings={words}
      />
    ),
  },
]
