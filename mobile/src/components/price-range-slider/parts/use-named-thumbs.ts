/** Phones read the thumbs' values as they are. */
export const useNamedThumbs = (..._slider: unknown[]) => undefined
