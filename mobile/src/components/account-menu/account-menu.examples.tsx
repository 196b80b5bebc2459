import { Held } from '../../example-tools/held'
import { View } from '../view/view'
import { AccountMenu, type AccountMenuEntry } from './account-menu'

const overview: AccountMenuEntry = { id: 'account', title: 'Account overview', icon: { name: 'MyAccount' } }
const entries: AccountMenuEntry[] = [
  overview,
  { id: 'petProfiles', title: 'Pet profiles', icon: { name: 'MyPets' } },
  { id: 'orders', title: 'Orders', icon: { name: 'DeliveryOutline' } },
  { id: 'signOut', title: 'Sign out', icon: { name: 'SignOut' } },
]

export default [
  {
    name: 'over a screen',
    element: (
      <View height={360}>
        <Held start={overview}>
          {(entry, change) => (
            <AccountMenu header="Hello Priya" menuList={entries} selectedItem={entry} onSelect={change} />
          )}
        </Held>
      </View>
    ),
  },
]
