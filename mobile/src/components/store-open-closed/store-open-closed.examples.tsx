import { StoreOpenClosed } from './store-open-closed'

const words = {
  open: 'Open - Closes at 20:00',
  closingSoon: 'Closing soon - 20:00',
  openingLater: 'Closed - Opens at 09:00',
  closed: 'Closed - Opens at 09:00',
  open24Hours: 'Open 24hr',
}

export default [
  {
    name: 'closed, around the clock',
    element: (
      <>
        <StoreOpenClosed openingTimes={[]} translationStrings={words} />
        <StoreOpenClosed is24Hr translationStrings={words} />
      </>
    ),
  },
]
