import { commonTexts } from './common'
import { componentsTexts } from './components'
import { homeTexts } from './home'
import { navigationTexts } from './navigation'

/** The texts that Home and the frame around every screen need. */
export const firstTexts = { ...commonTexts, ...componentsTexts, ...navigationTexts, ...homeTexts }
