import type { NativeStackNavigationOptions } from '@react-navigation/native-stack'

import { sheetFrame } from './screen-frame'

export const formSheetOptions: NativeStackNavigationOptions = { presentation: 'formSheet' }

/** The platform draws the sheet. */
export const formSheetLayout = sheetFrame
