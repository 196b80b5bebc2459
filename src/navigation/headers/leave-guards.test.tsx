import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import type { ComponentType } from 'react'
import { Provider } from 'react-redux'

import { ModalProvider } from '@/components/design-system'
import { checkoutReducer, incrementCheckoutProcessStep } from '@/features/checkout/checkout-slice'
import { paymentReducer } from '@/features/checkout/payment-slice'
import {
  planChangesReducer,
  setIsPlanUpdateLoading,
  setManagePlanUpdatedItems,
} from '@/features/subscriptions/plan-changes-slice'

import { CheckoutProcessHeader } from './checkout-process-header'
import { usePlanChangesGuard } from './use-plan-changes-guard'

jest.mock('./header', () => ({
  Header: ({ leftIconComponent }: { leftIconComponent?: React.ReactNode }) => leftIconComponent ?? null,
}))

const save = jest.fn()
const Empty = () => null

function Plan() {
  usePlanChangesGuard(save)
  return null
}

const { Navigator, Screen } = createNativeStackNavigator()

const stackOf = (screens: Record<string, ComponentType>) =>
  function Stack() {
    return (
      <Navigator screenOptions={{ headerShown: false }}>
        {Object.entries(screens).map(([name, component]) => (
          <Screen key={name} name={name} component={component} />
        ))}
      </Navigator>
    )
  }

const App = stackOf({
  RootStack: stackOf({
    BottomTabs: Empty,
    AccountStack: stackOf({ ManagePetCarePlan: Plan }),
    CheckoutStack: stackOf({ CheckoutProcessScreen: CheckoutProcessHeader }),
    BasketStack: stackOf({ Basket: Empty }),
  }),
})

const start = async (opened: string) => {
  const store = configureStore({
    reducer: combineReducers({
      account: planChangesReducer,
      checkout: checkoutReducer,
      payment: paymentReducer,
    }),
  })
  const navigation = createNavigationContainerRef()
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <ModalProvider>
          <App />
        </ModalProvider>
      </NavigationContainer>
    </Provider>,
  )
  const dispatch = (action: Parameters<typeof navigation.dispatch>[0]) =>
    act(async () => navigation.dispatch(action))
  await dispatch(StackActions.push(opened))
  return {
    store,
    dispatch,
    goBack: () => act(async () => navigation.goBack()),
    shown: () => navigation.getCurrentRoute()?.name,
    set: (action: Parameters<typeof store.dispatch>[0]) => act(async () => void store.dispatch(action)),
  }
}

describe('the plan', () => {
  const question = 'Do you want to save your changes?'
  const change = setManagePlanUpdatedItems({ subscriptionItemId: 'L1', quantity: 2 })

  test.each([
    ['without changes', []],
    ['while they are being saved', [change, setIsPlanUpdateLoading(true)]],
  ])('%s it is left at once', async (_, actions) => {
    const app = await start('AccountStack')
    for (const action of actions) await app.set(action)
    await app.goBack()
    expect(app.shown()).toBe('BottomTabs')
  })

  test('"No" drops the changes and leaves', async () => {
    const app = await start('AccountStack')
    await app.set(change)
    await app.goBack()
    expect(app.shown()).toBe('ManagePetCarePlan')
    expect(screen.getByText(question)).toBeTruthy()
    await userEvent.click(screen.getByRole('button', { name: 'No' }))
    expect(app.shown()).toBe('BottomTabs')
    expect(app.store.getState().account.managePlanUpdatedItems).toEqual([])
    expect(screen.queryByText(question)).toBeNull()
  })

  test('"Yes" saves; when that fails, the plan stays with its changes', async () => {
    const app = await start('AccountStack')
    save.mockResolvedValue(undefined)
    await app.set(change)
    await app.goBack()
    await userEvent.click(screen.getByRole('button', { name: 'Yes' }))
    expect(save).toHaveBeenCalledTimes(1)
    expect(screen.queryByText(question)).toBeNull()
    expect(app.shown()).toBe('ManagePetCarePlan')
    expect(app.store.getState().account.managePlanUpdatedItems).toHaveLength(1)
  })
})

describe('the checkout', () => {
  const step = (app: Awaited<ReturnType<typeof start>>) => app.store.getState().checkout.checkoutProcessStep

  test('a step back leads through its steps, then to the basket', async () => {
    const app = await start('CheckoutStack')
    await app.set(incrementCheckoutProcessStep())
    await app.goBack()
    expect([step(app), app.shown()]).toEqual([1, 'CheckoutProcessScreen'])
    await app.goBack()
    expect(app.shown()).toBe('Basket')
  })

  test('what lies over it goes back by itself', async () => {
    const app = await start('CheckoutStack')
    await app.set(incrementCheckoutProcessStep())
    await app.dispatch(StackActions.push('BasketStack'))
    await app.goBack()
    expect([step(app), app.shown()]).toEqual([2, 'CheckoutProcessScreen'])
    await app.dispatch(StackActions.push('BasketStack'))
    await app.dispatch(StackActions.popToTop())
    expect(app.shown()).toBe('BottomTabs')
  })

  test('the confirmation stays', async () => {
    const app = await start('CheckoutStack')
    await app.set(incrementCheckoutProcessStep())
    await app.set(incrementCheckoutProcessStep())
    await app.goBack()
    expect([step(app), app.shown()]).toEqual([3, 'CheckoutProcessScreen'])
  })
})
