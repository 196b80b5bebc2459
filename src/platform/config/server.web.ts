export const server = process.env.EXPO_PUBLIC_SERVER || globalThis.location?.origin || 'http://localhost'
