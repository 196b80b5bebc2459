import { setStringAsync } from 'expo-clipboard'

export const copyText = (text: string) => void setStringAsync(text).catch(() => undefined)
