/** Small line drawings for help and booking rows, 24 by 24, in one colour. */
const drawings: Record<string, string> = {
  chat: 'M4 5h16v11H10l-4 4v-4H4z M8 9h8 M8 12h5',
  phone: 'M6 3h4l2 5-3 2a12 12 0 0 0 5 5l2-3 5 2v4a2 2 0 0 1-2 2A17 17 0 0 1 4 5a2 2 0 0 1 2-2z',
  social: 'M12 20s-8-5-8-11a4.500 4.500 0 0 1 8-2.800A4.500 4.500 0 0 1 20 9c0 6-8 11-8 11z',
  post: 'M3 6h18v12H3z M3 7l9 7 9-7',
  photos: 'M4 4h16v16H4z M12 8a4 4 0 1 0 .010 0z M17 7h.010',
  videos: 'M3 6h18v12H3z M10 9l5 3-5 3z',
  grooming: 'M6 6a2.500 2.500 0 1 0 .010 0z M6 15a2.500 2.500 0 1 0 .010 0z M8 9l12 9 M8 17L20 7',
  vet: 'M4 4h16v16H4z M12 8v8 M8 12h8',
  events: 'M4 6h16v14H4z M4 10h16 M8 3v5 M16 3v5',
  charity: 'M12 20s-8-5-8-11a4.500 4.500 0 0 1 8-2.800A4.500 4.500 0 0 1 20 9c0 6-8 11-8 11z M9 11h6 M12 8v6',
  voucher: 'M3 7h18v4a2 2 0 0 0 0 4v2H3v-2a2 2 0 0 0 0-4z M9 8v8',
  heart: 'M12 20s-8-5-8-11a4.500 4.500 0 0 1 8-2.800A4.500 4.500 0 0 1 20 9c0 6-8 11-8 11z',
}

/** "grooming", or "grooming-selected" for the coloured one. */
export function drawIcon(name: string) {
  // Cuts "-selected" off the end of the name, so that "vet" and "vet-selected" share one drawing.
  // A name such as "boat" has no entry: path is then undefined, and the caller gets undefined
  // instead of an empty picture.
  const path = drawings[name.replace(/-selected$/, '')]
  // Tests the full name, since the lookup above has dropped the suffix. The colour goes into the
  // stroke alone; fill stays "none", so a selected icon is the same outline in green.
  const colour = name.endsWith('-selected') ? '#00871E' : '#002828'
  return path
    ? `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="48" viewBox="0 0 24 24" fill="none" stroke="${colour}" stroke-width="1.800" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`
    : undefined
}
