import { accountTexts } from './account'
import { basketTexts } from './basket'
import { careCentresTexts } from './care-centres'
import { checkoutTexts } from './checkout'
import { commonTexts } from './common'
import { componentsTexts } from './components'
import { groomingTexts } from './grooming'
import { homeTexts } from './home'
import { navigationTexts } from './navigation'
import { petInsuranceTexts } from './pet-insurance'
import { petsTexts } from './pets'
import { plansTexts } from './plans'
import { registrationTexts } from './registration'
import { shopTexts } from './shop'

/** Every text of the app: groups named after the screen or component that shows them. */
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
  ...groomingTexts,
  ...petInsuranceTexts,
}
