/** Of the square that is cut out of a picture. */
export const side = 1024

export const noneChosen = () =>
  Object.assign(new Error('User cancelled image selection'), { name: 'AbortError' })
