import { registerRootComponent } from 'expo'
import { App } from '@/app/app'

// In development /gallery shows the design system by itself.
if (__DEV__ && globalThis.location?.pathname === '/gallery') void import('@/app/gallery')
else registerRootComponent(App)
