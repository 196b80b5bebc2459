import { colours } from '../../../tokens/colours'

/** A path, filled from its top colour to its bottom colour. */
type PetShape = { d: string; top: string; bottom: string }
export type PetDrawing = { width: number; height: number; shapes: PetShape[] }

const fur = { top: '#7FD98F', bottom: '#1FA344' }
const shade = { top: '#2FB552', bottom: '#0A7A28' }
const light = { top: '#E4F9E4', bottom: '#B4EBBB' }
const dark = { top: colours.brand.dark.value, bottom: colours.brand.dark.value }
const eye = (x: number, y: number) => `M${x - 2.6} ${y}a2.6 3 0 1 0 5.2 0a2.6 3 0 1 0-5.2 0z`

export const cat: PetDrawing = {
  width: 56,
  height: 55,
  shapes: [
    {
      d: 'M9 6c0-2.4 2.7-3.7 4.5-2.2L23 12c3.3-.7 6.7-.7 10 0l9.5-8.2C44.3 2.3 47 3.6 47 6v20c1 2.3 1.5 4.7 1.5 7.2C48.5 45 39.3 52 28 52S7.5 45 7.5 33.2c0-2.5.5-4.9 1.5-7.2z',
      ...fur,
    },
    { d: 'M13 9.5v10.5l7-6.5zM43 9.5v10.5l-7-6.5z', ...shade },
    { d: 'M18 41a10 7.5 0 1 0 20 0a10 7.5 0 1 0-20 0z', ...light },
    { d: eye(18.5, 29), ...dark },
    { d: eye(37.5, 29), ...dark },
    { d: 'M25 36.5h6c.9 0 1.3 1 .7 1.6l-2.7 2.7a1.4 1.4 0 0 1-2 0l-2.7-2.7c-.6-.6-.2-1.6.7-1.6z', ...dark },
  ],
}

export const dog: PetDrawing = {
  width: 56,
  height: 53,
  shapes: [
    {
      d: 'M28 4c11 0 17.5 8 17.5 20.5C45.5 39 38 50 28 50S10.5 39 10.5 24.5C10.5 12 17 4 28 4z',
      ...fur,
    },
    { d: 'M17 7C8 5 2.5 12 2.5 22c0 8.5 2.5 14.5 6.5 14.5 6 0 5.5-9 6.5-16.5.6-4.8 2-8.5 5-11.5z', ...shade },
    {
      d: 'M39 7c9-2 14.5 5 14.5 15 0 8.5-2.5 14.5-6.5 14.5-6 0-5.5-9-6.5-16.5-.6-4.8-2-8.5-5-11.5z',
      ...shade,
    },
    { d: 'M18.5 38a9.5 9 0 1 0 19 0a9.5 9 0 1 0-19 0z', ...light },
    { d: eye(21, 23.5), ...dark },
    { d: eye(35, 23.5), ...dark },
    { d: 'M23.5 33.5a4.5 3.3 0 1 0 9 0a4.5 3.3 0 1 0-9 0z', ...dark },
  ],
}
