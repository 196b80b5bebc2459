import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render } from '@testing-library/react'
import { Provider } from 'react-redux'

import { accountReducer, setSelectedComponent } from '@/features/customer/account-slice'
import { useGetCustomerQuery } from '@/features/customer/use-get-customer-query'
import { SheetManager } from '@/platform/sheets'
import { trackPageView } from '@/telemetry/telemetry'

import { linking } from './linking'
import { NavigationProvider } from './navigation-provider'

jest.mock('@/features/customer/use-get-customer-query', () => ({ useGetCustomerQuery: jest.fn() }))
jest.mock('@/platform/sheets', () => ({ SheetManager: { show: jest.fn(), hide: jest.fn() } }))
jest.mock('@/telemetry/telemetry', () => ({ trackPageView: jest.fn(), logErrorToAppInsights: jest.fn() }))

const Stack = createNativeStackNavigator()
const Empty = () => null
const names = [
  'HomeScreen',
  'ExploreScreen',
  'AccountSelectorScreen',
  'ManagePetCarePlan',
  'SkipDeliveryInterventionScreen',
  'ForcedUpdate',
  'PetPlan',
]

type Membership = 'guest' | 'member' | 'non-member'
let isSheetOpen = false

const setCustomer = (membership: Membership) => {
  const customer = { registeredServices: { isVip: membership === 'member' } }
  const answer = { currentData: membership === 'guest' ? undefined : customer }
  jest.mocked(useGetCustomerQuery).mockReturnValue(answer as ReturnType<typeof useGetCustomerQuery>)
}

const start = async (membership: Membership) => {
  setCustomer(membership)
  const store = configureStore({
    reducer: { account: accountReducer, auth: () => ({ authResult: {} }) },
  })
  let navigate: (name: string, params?: object) => void = () => undefined
  const app = () => (
    <Provider store={store}>
      <NavigationProvider linking={{ ...linking, enabled: false }}>
        <Stack.Navigator
          screenLayout={({ navigation, children }) => {
            navigate = navigation.navigate
            return children
          }}
        >
          {names.map((name) => (
            <Stack.Screen key={name} name={name} component={Empty} />
          ))}
        </Stack.Navigator>
      </NavigationProvider>
    </Provider>
  )
  const { rerender } = render(app())
  await act(async () => undefined)
  return {
    store,
    open: (name: string, params?: object) => act(async () => navigate(name, params)),
    become: (next: Membership) =>
      act(async () => {
        setCustomer(next)
        rerender(app())
      }),
  }
}

const viewed = () =>
  globalThis.analyticsRecords?.map(({ params }) => (params as { screen_name: string }).screen_name)

beforeEach(() => {
  isSheetOpen = false
  globalThis.analyticsRecords = []
  jest.mocked(trackPageView).mockReset().mockResolvedValue()
  jest.mocked(SheetManager.show).mockImplementation(() => {
    isSheetOpen = true
    return new Promise(() => undefined)
  })
  jest.mocked(SheetManager.hide).mockImplementation(async () => {
    isSheetOpen = false
  })
})

test('each screen is reported once, the first one to analytics only', async () => {
  const app = await start('guest')
  expect(viewed()).toEqual(['homepage'])
  expect(trackPageView).not.toHaveBeenCalled()
  await app.open('ExploreScreen')
  await app.open('ExploreScreen', { anything: 'new' })
  expect(viewed()).toEqual(['homepage', 'explore'])
  expect(jest.mocked(trackPageView).mock.calls).toEqual([['ExploreScreen']])
})

test('a section that still loads is reported by its first screen', async () => {
  const app = await start('guest')
  await app.open('PetPlan')
  expect(jest.mocked(trackPageView).mock.calls).toEqual([['PetPlanHome']])
})

test('telemetry that fails holds neither the analytics nor the join sheet back', async () => {
  const app = await start('non-member')
  await app.open('ManagePetCarePlan')
  expect(isSheetOpen).toBe(false)
  jest.mocked(trackPageView).mockRejectedValue(new Error('offline'))
  await app.open('ExploreScreen')
  expect(viewed()).toContain('explore')
  expect(isSheetOpen).toBe(true)
})

test.each([
  ['guest', 'HomeScreen', false],
  ['member', 'ExploreScreen', false],
  ['non-member', 'ExploreScreen', true],
  ['non-member', 'AccountSelectorScreen', true],
  ['non-member', 'ManagePetCarePlan', false],
  ['non-member', 'SkipDeliveryInterventionScreen', false],
  ['non-member', 'ForcedUpdate', false],
] as const)('a %s on %s meets the join sheet: %s', async (membership, route, isMet) => {
  const app = await start(membership)
  await app.open(route)
  expect(isSheetOpen).toBe(isMet)
})

test('the join sheet follows the account section, and leaves who has joined', async () => {
  const app = await start('non-member')
  await app.open('AccountSelectorScreen')
  await act(async () => void app.store.dispatch(setSelectedComponent('petcarePlans')))
  expect(isSheetOpen).toBe(false)
  await act(async () => void app.store.dispatch(setSelectedComponent('settings')))
  expect(isSheetOpen).toBe(true)
  await app.become('member')
  expect(isSheetOpen).toBe(false)
})
