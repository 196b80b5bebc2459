import '@/platform/older-browsers'

// The package's main file would bring all of its runtime along.
import registerRootComponent from 'expo/build/launch/registerRootComponent'

import { App } from '@/app/app'

// In development /gallery shows the design system by itself.
if (__DEV__ && globalThis.location?.pathname === '/gallery') void import('@/app/gallery')
else registerRootComponent(App)
