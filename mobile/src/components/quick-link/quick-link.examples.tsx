import { QuickLink } from './quick-link'

const words = { subHeading: 'Food, toys and more', buttonLabel: 'Visit' }

export default [
  { name: 'shop, light', element: <QuickLink {...words} logo="tovenwick" backgroundVariant="light" /> },
  { name: 'vet, dark', element: <QuickLink {...words} logo="veltano" backgroundVariant="dark" /> },
  {
    name: 'vet, small',
    element: <QuickLink {...words} logo="veltano" backgroundVariant="mid" variant="small" />,
  },
]
