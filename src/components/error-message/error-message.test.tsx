import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { render, screen } from '@testing-library/react'
import userEvent from '@testing-library/user-event'

import { Text } from '@/components/design-system'

import { ErrorMessage } from './error-message'

const { Navigator, Screen } = createNativeStackNavigator()

test('a screen that failed offers the way back', async () => {
  const routes = [{ name: 'List' }, { name: 'Failed' }]
  render(
    <NavigationContainer initialState={{ routes, index: 1 }}>
      <Navigator>
        <Screen name="List">{() => <Text>All centres</Text>}</Screen>
        <Screen name="Failed">{() => <ErrorMessage title="No such centre" />}</Screen>
      </Navigator>
    </NavigationContainer>,
  )
  expect(screen.getByText('No such centre')).toBeTruthy()
  expect(screen.getByText(/We’re sorry for the inconvenience/)).toBeTruthy()
  await userEvent.click(screen.getByText('Go Back'))
  expect(screen.queryByText('No such centre')).toBeNull()
  expect(screen.getByText('All centres')).toBeTruthy()
})
