import { dog } from '../../example-tools/picture'
import { Image } from '../image/image'
import { VipClubBanner } from './vip-club-banner'

export default [
  {
    name: 'club card',
    element: (
      <VipClubBanner
        accessibilityLabel="Tovenwick Club"
        accessibilityHint="Opens your club card"
        topText="Scan your club card"
        bottomText="Collect points for your chosen charity"
        bannerImage={<Image source={{ uri: dog }} style={{ width: 64, height: 40 }} contentFit="contain" />}
      />
    ),
  },
]
