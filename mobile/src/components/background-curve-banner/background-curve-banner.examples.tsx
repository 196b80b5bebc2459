import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { BackgroundCurveBanner } from './background-curve-banner'

const words = { title: 'Find your nearest groomer', subHeading: 'Over 300 salons across the UK' }
const button = { fullWidth: false, size: 'small', theme: 'white' } as const

export default [
  {
    name: 'vertical',
    element: (
      <BackgroundCurveBanner
        {...words}
        buttonLabel="Book a visit"
        buttonProps={{ ...button, style: { alignSelf: 'center', marginTop: spacing.md } }}
        roundedViewStyles={{ backgroundColor: colours.brand.dark.value, padding: spacing.lg }}
      />
    ),
  },
  {
    name: 'horizontal',
    element: (
      <BackgroundCurveBanner
        {...words}
        layout="horizontal"
        buttonLabel="Book a visit"
        buttonProps={{ ...button, style: { marginTop: spacing.md } }}
        roundedViewStyles={{ backgroundColor: colours.subscription.base.value, paddingTop: spacing.lg }}
      />
    ),
  },
]
