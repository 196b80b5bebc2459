import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { render, screen, waitFor } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'

import { api } from '@/api/api'
import { answerWith, type Reply } from '@/api/fake-server'
import { reducers } from '@/app/reducers'
import { Text } from '@/components/design-system'
import { cmsLegacyApi } from '@/features/content/cms-legacy-api'
import { setCustomerId } from '@/features/customer/customer-slice'

import { EditPreferredPetcareCentre } from './edit-preferred-centre/edit-preferred-centre'
import { OpsMessage } from './ops-message/ops-message'

const { Navigator, Screen } = createNativeStackNavigator()

// A browser's address can't tell these pages what they are about, so no journey gets here.
const open = <Props,>(Page: ComponentType<Props>, params: object, replies: Record<string, Reply>) => {
  const sent = answerWith(replies)
  const store = configureStore({
    reducer: reducers,
    middleware: (standard) =>
      standard({ immutableCheck: false, serializableCheck: false }).concat(
        api.middleware,
        cmsLegacyApi.middleware,
      ),
  })
  store.dispatch(setCustomerId('c1'))
  const routes = [{ name: 'Account' }, { name: 'Page', params }]
  render(
    <Provider store={store}>
      <NavigationContainer initialState={{ routes, index: 1 }}>
        <Navigator>
          <Screen name="Account">{() => <Text>In the account</Text>}</Screen>
          <Screen name="Page" component={Page as ComponentType} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  )
  return { sent, alert: () => store.getState().account.accountAlert?.label }
}

test('another store near home becomes the preferred one', async () => {
  const place = { address: { city: 'Stockport' }, geolocation: { latitude: 53, longitude: -2 } }
  const { sent, alert } = open(
    EditPreferredPetcareCentre,
    { preferredPetCareCentreId: 'S1' },
    {
      'GET customers/me': { body: { deliveryAddresses: [{ isPrimary: true, postcode: 'M12JW' }] } },
      'GET pet-care-centres/search?postcode=M12JW&retail=true&groom=false&vets=false': {
        body: {
          petCareCentres: [
            { locationId: 'S1', name: 'Stockport', ...place },
            { locationId: 'S2', name: 'Wilmslow', ...place },
          ],
        },
      },
      'PUT registrations/preferred-pet-care-centre': { status: 204 },
    },
  )
  await userEvent.selectOptions(await screen.findByTestId('preferred-store-picker'), 'Wilmslow')
  await userEvent.click(screen.getByRole('button', { name: /^Update my Preferred/ }))
  await waitFor(() => expect(alert()).toMatch(/has been updated$/))
  expect(sent.map(({ body }) => body)).toContainEqual({ petCareCentreId: 'S2' })
  expect(screen.getByText('In the account')).toBeTruthy()
})

test('a notice shows what it has', async () => {
  const found = 'GET http://localhost/cms/content?contentUrl=%2Fcontent%2Fclosures&expand=*'
  const blocks = 'GET http://localhost/cms/content/5/children?expand=*'
  open(
    OpsMessage,
    { slug: 'closures' },
    {
      [found]: { body: [{ contentLink: { id: 5 } }] },
      [blocks]: { body: [{ contentName: 'title', mainBody: 'We close early' }] },
    },
  )
  expect(await screen.findByText('We close early')).toBeTruthy()
})

test('a notice that is gone offers the way back', async () => {
  open(OpsMessage, { slug: 'gone' }, {})
  await userEvent.click(await screen.findByText('Go Back'))
  expect(screen.getByText('In the account')).toBeTruthy()
})
