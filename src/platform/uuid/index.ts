import { randomUUID } from 'expo-crypto'

/** A version 4 UUID in its 36-character form. */
export const uuid = () => randomUUID()
