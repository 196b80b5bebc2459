/** The server's address: a phone needs one from the build, a page talks to where it came from. */
export const server = process.env.EXPO_PUBLIC_SERVER || 'http://localhost:4000'
