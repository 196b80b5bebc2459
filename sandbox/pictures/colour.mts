/**
 * Works out shades of a six-digit hex colour and picks a text colour to sit on it. Each colour is
 * split into red, green and blue from 0 to 255, moved towards white or black by a share from 0 to
 * 1, and joined again. The leading # and all six digits are needed, because the pairs are cut at
 * fixed positions.
 */
const channels = (hex: string) => [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16))

/**
 * Share 0 keeps the colour and share 1 reaches the target: black lightened by 0.4 gives 102, or 66
 * in hex, for each channel. The padding keeps a value such as 5 at two digits, 05, so the next
 * reader still finds its pairs.
 */
const towards = (hex: string, target: number, share: number): string =>
  `#${channels(hex)
    .map((value) =>
      Math.round(value + (target - value) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`

export const lighten = (hex: string, share: number): string => towards(hex, 255, share)
export const darken = (hex: string, share: number): string => towards(hex, 0, share)

/** Dark or white words, whichever reads better on the colour. */
export const inkOn = (hex: string): string => {
  // The weights add up to 1, so the result stays between 0 and 255. For #2BA876 it is about 125,
  // below 165, and the words come out white.
  const [red = 0, green = 0, blue = 0] = channels(hex)
  return red * 0.299 + green * 0.587 + blue * 0.114 > 165 ? '#2A2A2A' : '#FFFFFF'
}
