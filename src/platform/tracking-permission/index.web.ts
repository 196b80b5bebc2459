/** A browser has no such question. */
export const askToTrack = () => Promise.resolve()
