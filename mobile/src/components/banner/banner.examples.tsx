import { colours } from '../../tokens/colours'
import { Banner, type BannerProps } from './banner'

const hills =
  'data:image/svg+xml,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 300"><path fill="#8fc9a0" d="M0 0h400v300H0z"/><circle cx="310" cy="80" r="40" fill="#ffe9b0"/><path fill="#3e8b5a" d="M0 190c90-70 180-30 260 10s120 10 140 0v100H0z"/></svg>',
  )

const words: BannerProps = {
  title: 'Puppy week: everything for their first month',
  subHeading: 'Food, beds and chew toys, chosen by our vets',
  buttonLabel: 'Shop now',
  backgroundColour: colours.brand.dark.value,
}

export default [
  { name: 'tall', element: <Banner {...words} backgroundImageUri={hills} align="center" /> },
  { name: 'tall, left, no picture', element: <Banner {...words} align="left" /> },
  { name: 'short', element: <Banner {...words} variant="short" align="center" backgroundImageUri={hills} /> },
  {
    name: 'wholly pressable, room for dots',
    element: <Banner {...words} enableFullPressable align="left" progressDotsHeight={30} />,
  },
]
