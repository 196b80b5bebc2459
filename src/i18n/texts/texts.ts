import { accountTexts } from './account'
import { basketTexts } from './basket'
import { careCentresTexts } from './care-centres'
import { checkoutTexts } from './checkout'
import { commonTexts } from './common'
import { componentsTexts } from './components'
import { groomingTexts } from './grooming'
import { homeTexts } from './home'
import { petInsuranceTexts } from './pet-insurance'
import { plansTexts } from './plans'
import { registrationTexts } from './registration'
import { shopTexts } from './shop'

/** Every text of the app: groups named after the screen or component that shows them. */
export const texts = {
  ...commonTexts,
  ...componentsTexts,
  ...shopTexts,
  ...basketTexts,
  ...accountTexts,
  ...checkoutTexts,
  ...registrationTexts,
  ...plansTexts,
  ...careCentresTexts,
  ...groomingTexts,
  ...petInsuranceTexts,
  ...homeTexts,
}
