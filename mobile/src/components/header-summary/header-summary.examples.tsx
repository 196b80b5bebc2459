import { HeaderSummary } from './header-summary'

export default [
  { name: 'heading alone', element: <HeaderSummary heading="Your details" /> },
  {
    name: 'with a subheading',
    element: (
      <HeaderSummary
        heading="Join the club"
        subheading="Offers picked for your pets, and a treat on their birthdays."
      />
    ),
  },
]
