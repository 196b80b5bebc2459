import { dog } from '../../example-tools/picture'
import { ContentHeader } from './content-header'

export default [
  {
    name: 'page heading',
    element: <ContentHeader title="Pet insurance" imgUrl={dog} accessibilityLabel="The insurer's logo" />,
  },
]
