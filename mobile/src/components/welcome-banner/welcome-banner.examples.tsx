import { WelcomeBanner, type WelcomeBannerProps } from './welcome-banner'

const dog = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200"><path fill="#C98B4E" d="M50 80C30 40 20 60 25 110c3 25 20 20 25 10zm100 0c20-40 30-20 25 30-3 25-20 20-25 10z"/><ellipse cx="100" cy="105" rx="58" ry="62" fill="#E3B27A"/><ellipse cx="100" cy="130" rx="28" ry="24" fill="#FFF6E8"/><circle cx="78" cy="95" r="7"/><circle cx="122" cy="95" r="7"/><ellipse cx="100" cy="120" rx="10" ry="7"/></svg>')}`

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
