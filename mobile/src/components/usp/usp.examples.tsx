import { dog } from '../../example-tools/picture'
import { Usp } from './usp'

export default [
  { name: 'words', element: <Usp heading="Free delivery" subtext="On every repeat order" /> },
  {
    name: 'picture',
    element: (
      <Usp heading="Made in Britain" subtext="From farms we know" imageUri={dog} iconAltText="A dog" />
    ),
  },
  {
    name: 'vector picture',
    element: <Usp heading="Made in Britain" subtext="From farms we know" svgUri={dog} iconAltText="A dog" />,
  },
]
