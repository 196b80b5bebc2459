import { accountTexts } from './account'
import { basketTexts } from './basket'
import { careCentresTexts } from './care-centres'
import { checkoutTexts } from './checkout'
import { petsTexts } from './pets'
import { plansTexts } from './plans'
import { registrationTexts } from './registration'
import { shopTexts } from './shop'

/**
 * The texts of everything beyond the first screen: groups named after the screen or component that shows them. They come
 * with the first other screen or sheet. Sections and pages that not everybody opens bring theirs themselves.
 */
export const texts = {
  ...shopTexts,
  ...basketTexts,
  ...accountTexts,
  ...checkoutTexts,
  ...registrationTexts,
  ...petsTexts,
  ...plansTexts,
  ...careCentresTexts,
}
