import { accountTexts } from './account'
import { basketTexts } from './basket'
import { careCentresTexts } from './care-centres'
import { checkoutTexts } from './checkout'
import { commonTexts } from './common'
import { componentsTexts } from './components'
import { homeTexts } from './home'
import { navigationTexts } from './navigation'
import { petsTexts } from './pets'
import { plansTexts } from './plans'
import { registrationTexts } from './registration'
import { shopTexts } from './shop'

/**
 * The app's texts: groups named after the screen or component that shows them. Two sections that few people open
 * bring theirs themselves, with their navigators.
 */
export const texts = {
  ...commonTexts,
  ...navigationTexts,
  ...componentsTexts,
  ...shopTexts,
  ...basketTexts,
  ...accountTexts,
  ...checkoutTexts,
  ...registrationTexts,
  ...homeTexts,
  ...petsTexts,
  ...plansTexts,
  ...careCentresTexts,
}
