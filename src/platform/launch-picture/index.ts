import { hide, preventAutoHideAsync } from 'expo-splash-screen'

// By itself the launch screen goes with the first view, which is empty until the typeface is there.
void preventAutoHideAsync()

export const removeLaunchPicture = hide
