import { Held } from '../../example-tools/held'
import { Stack } from '../stack/stack'
import { DateOfBirthPicker } from './date-of-birth-picker'

const words = { accessibilityLabel: 'Date of birth' }

export default [
  {
    name: 'empty, chosen, error',
    element: (
      <Stack spacing="lg">
        <Held<Date | undefined> start={undefined}>
          {(date, change) => <DateOfBirthPicker date={date} onChange={change} translationStrings={words} />}
        </Held>
        <Held<Date | undefined> start={new Date(2021, 2, 5)}>
          {(date, change) => (
            <DateOfBirthPicker
              date={date}
              onChange={change}
              maximumDate={new Date()}
              translationStrings={words}
            />
          )}
        </Held>
        <DateOfBirthPicker
          onChange={() => undefined}
          error="Please enter a date of birth"
          translationStrings={words}
        />
      </Stack>
    ),
  },
]
