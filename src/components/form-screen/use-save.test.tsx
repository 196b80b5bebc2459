import { NavigationContainer, useNavigation } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { configureStore } from '@reduxjs/toolkit'
import { act, render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'
import { Provider } from 'react-redux'

import { Button, ModalProvider, Text } from '@/components/design-system'
import { accountReducer } from '@/features/customer/account-slice'
import { customerReducer } from '@/features/customer/customer-slice'

import { useConfirm } from '../dialog/use-confirm'
import { useSave } from './use-save'

const { Navigator, Screen } = createNativeStackNavigator()

let answers: ((result: object) => void)[]
const send = () => new Promise<object>((resolve) => answers.push(resolve))
const answer = (result: object) => act(async () => answers.at(-1)?.(result))

function Form() {
  const { goBack } = useNavigation()
  const { save, error } = useSave({ send, saved: 'All saved', onFailed: () => 'Not saved' })
  const confirm = useConfirm()
  const ask = (id: string) => confirm({ id, title: id, body: '', confirmLabel: 'Yes', onConfirm: save })
  return (
    <>
      <Text>{error ?? 'No error'}</Text>
      <Button label="Save" onPress={() => void save()} />
      <Button label="Leave" onPress={goBack} />
      <Button label="Ask" onPress={() => ask('First question')} />
      <Button label="Ask again" onPress={() => ask('Second question')} />
    </>
  )
}

const start = () => {
  answers = []
  const store = configureStore({ reducer: { account: accountReducer, customer: customerReducer } })
  const routes = [{ name: 'Home' }, { name: 'Account' }, { name: 'Form' }]
  render(
    <Provider store={store}>
      <NavigationContainer initialState={{ routes, index: 2 }}>
        <ModalProvider>
          <Navigator>
            <Screen name="Home">{() => <Text>At home</Text>}</Screen>
            <Screen name="Account">{() => <Text>In the account</Text>}</Screen>
            <Screen name="Form" component={Form} />
          </Navigator>
        </ModalProvider>
      </NavigationContainer>
    </Provider>,
  )
  return () => store.getState().account.accountAlert?.label
}

const press = (label: string) => userEvent.click(screen.getByText(label))

test('a failure keeps the customer on the form; a success is told and leads back', async () => {
  const told = start()
  await press('Save')
  await press('Save')
  expect(answers).toHaveLength(1)
  await answer({ error: {} })
  expect(screen.getByText('Not saved')).toBeTruthy()
  await press('Save')
  expect(screen.getByText('No error')).toBeTruthy()
  await answer({ data: {} })
  expect(told()).toBe('All saved')
  expect(screen.queryByText('No error')).toBeNull()
})

test('an answer for a customer who has left takes them no further back', async () => {
  const told = start()
  await press('Save')
  await press('Leave')
  await answer({ data: {} })
  expect(told()).toBe('All saved')
  expect(screen.getByText('In the account')).toBeTruthy()
})

test('a question closed while it was busy leaves the next one open', async () => {
  start()
  await press('Ask')
  await press('Yes')
  await userEvent.keyboard('{Escape}')
  await press('Ask again')
  await answer({ error: {} })
  expect(screen.getByText('Second question')).toBeTruthy()
})
