/** A small drawn landscape in place of a photo, so that examples need no network. */
export const picture = (sky = '#BFE8D4', hill = '#1FA344') =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" width="400" height="400"><path fill="${sky}" d="M0 0h100v100H0z"/><circle cx="70" cy="30" r="12" fill="#FFF6C9"/><path fill="${hill}" d="M0 70q25-30 50-8t50-6v44H0z"/></svg>`,
  )}`

export const dog = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 200" width="200" height="200"><path fill="#C98B4E" d="M50 80C30 40 20 60 25 110c3 25 20 20 25 10zm100 0c20-40 30-20 25 30-3 25-20 20-25 10z"/><ellipse cx="100" cy="105" rx="58" ry="62" fill="#E3B27A"/><ellipse cx="100" cy="130" rx="28" ry="24" fill="#FFF6E8"/><circle cx="78" cy="95" r="7"/><circle cx="122" cy="95" r="7"/><ellipse cx="100" cy="120" rx="10" ry="7"/></svg>')}`
