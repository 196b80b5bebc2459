import { OpeningTimes } from './opening-times'

export default [
  {
    name: 'grouped days',
    element: (
      <OpeningTimes
        openingTimes={[
          { day: 'Monday - Friday', displayTime: '09:00 - 20:00' },
          { day: 'Saturday', displayTime: '09:00 - 18:00' },
          { day: 'Sunday', displayTime: 'Closed' },
        ]}
      />
    ),
  },
]
