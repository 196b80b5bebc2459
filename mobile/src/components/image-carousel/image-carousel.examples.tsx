/*
 * Shows the carousel with four pictures, starting at the third with zooming, with none and with
 * one. The last two ask for the progress bar but get none, as it needs at least two pictures.
 */
import { ImageCarousel } from './image-carousel'

/**
 * Encoding matters here: a bare `#` from a colour would end the data and start a fragment.
 */
const picture = (colour: string, width: number, height: number) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" rx="24" fill="${colour}"/><circle cx="50%" cy="50%" r="60" fill="#fff8"/></svg>`,
  )}`
/**
 * Tall, wide and square pictures show how each is fitted into a page.
 */
const images = [
  picture('#00AA28', 300, 400),
  picture('#F2C14E', 400, 300),
  picture('#12668F', 300, 300),
  picture('#B2401B', 200, 400),
]

export default [
  {
    name: 'four pictures',
    element: <ImageCarousel images={images} showProgressBar onImagePress={() => {}} />,
  },
  {
    name: 'starts at the third, to enlarge',
    element: <ImageCarousel images={images} defaultIndex={2} showProgressBar zoomEnabled />,
  },
  { name: 'none', element: <ImageCarousel images={[]} showProgressBar /> },
  { name: 'one picture', element: <ImageCarousel images={images.slice(0, 1)} showProgressBar /> },
]
