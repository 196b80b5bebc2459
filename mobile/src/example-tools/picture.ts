/** A small drawn landscape in place of a photo, so that examples need no network. */
export const picture = (sky = '#BFE8D4', hill = '#1FA344') =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="400" height="400"><path fill="${sky}" d="M0 0h100v100H0z"/><circle cx="70" cy="30" r="12" fill="#FFF6C9"/><path fill="${hill}" d="M0 70q25-30 50-8t50-6v44H0z"/></svg>`,
  )}`
