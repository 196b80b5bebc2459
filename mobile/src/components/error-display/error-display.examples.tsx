import { picture } from '../../example-tools/picture'
import { ErrorDisplay } from './error-display'

export default [
  {
    name: 'a page that failed',
    element: (
      <ErrorDisplay
        a11y="A dog looking for its ball"
        imageUrl={picture()}
        translationStrings={{
          heading: 'Something went wrong',
          subheading: 'We are looking into it',
          text: 'Please try again in a few minutes.',
        }}
      />
    ),
  },
]
