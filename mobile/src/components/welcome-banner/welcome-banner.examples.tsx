import { dog } from '../../example-tools/picture'
import { WelcomeBanner, type WelcomeBannerProps } from './welcome-banner'

const pet = (title: string, isDefaultImage = false) => ({
  title,
  image: dog,
  isDefaultImage,
  buttonLabel: isDefaultImage ? 'Add photo' : 'Edit',
  buttonIcon: isDefaultImage ? ('PlusOutline' as const) : ('EditOutline' as const),
  onLinkPress: () => undefined,
})

const Banner = (props: Partial<WelcomeBannerProps>) => (
  <WelcomeBanner button={{ title: 'Add a pet' }} onCarouselIndexChange={() => undefined} {...props} />
)
const words = {
  subHeading: 'Tell us about your pets',
  bodyText: 'Get offers and advice made for them',
  image: { url: dog, altText: 'A brown dog' },
}

export default [
  { name: 'words', element: <Banner {...words} /> },
  { name: 'dark', element: <Banner {...words} theme="dark" /> },
  {
    name: 'three pets',
    element: (
      <Banner
        carouselItems={[pet('Biscuit'), pet('Sir Fluffington the Third of Aberdeen'), pet('Rex', true)]}
      />
    ),
  },
  { name: 'one pet, dark', element: <Banner theme="dark" carouselItems={[pet('Rex', true)]} /> },
]
