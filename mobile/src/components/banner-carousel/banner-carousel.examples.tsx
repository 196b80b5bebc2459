import { colours } from '../../tokens/colours'
import { BannerCarousel } from './banner-carousel'

const banner = (title: string) => ({
  title,
  subHeading: 'Picked by our vets',
  buttonLabel: 'Shop now',
  align: 'center' as const,
  backgroundColour: colours.brand.dark.value,
})

export default [
  {
    name: 'three, one of them short',
    element: (
      <BannerCarousel
        bannerWidth={320}
        bannerHeight={300}
        bannersProps={[
          banner('Puppy week'),
          { ...banner('Cat month'), variant: 'short' },
          banner('Bird day'),
        ]}
      />
    ),
  },
]
