/** What a control is called: whoever speaks to the device says the word that is seen, so the name begins with it. */
export const spokenName = (seen: string | undefined, name: string | undefined) =>
  !seen || !name || name.toLowerCase().startsWith(seen.trim().toLowerCase())
    ? name
    : `${seen.trim()}, ${name}`
