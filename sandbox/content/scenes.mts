/*
 * Builds one SVG string from the plain data of a scene. drawScene turns each animal and each line
 * of words into a fragment of markup and joins them. In SVG what comes later covers what came
 * before, so the joining order is the layering: ground, prints, lights, extra, heads, words.
 */
import { headAt, type Animal } from '../pictures/animal-heads.mts'
import { darken, lighten } from '../pictures/colour.mts'
import { letter } from '../pictures/lettering.mts'

type Placed = [animal: Animal, x: number, y: number, size: number, coat?: number]

export interface Scene {
  width: number
  height: number
  /** None: see-through, for drawings that stand on the page. */
  colour?: string
  animals?: Placed[]
  words?: { text: string; x: number; y: number; size: number; fill?: string; anchor?: 'start' | 'middle' }[]
  /** Drawn beneath the animals. */
  extra?: string
}

/**
 * The transforms apply from right to left: the 32 by 32 drawing is centred on the origin, scaled,
 * turned, then moved. So x and y name the middle of the paw, and it spins in place.
 */
const paw = (x: number, y: number, size: number, turn: number, fill: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size / 32}) translate(-16 -16)" fill="${fill}">
<ellipse cx="6" cy="14" rx="3.400" ry="4.400"/><ellipse cx="12.400" cy="7.600" rx="3.400" ry="4.800"/><ellipse cx="19.600" cy="7.600" rx="3.400" ry="4.800"/><ellipse cx="26" cy="14" rx="3.400" ry="4.400"/>
<path d="M16 14C20.400 14 25 19.400 25 23.600C25 26.600 22.700 28.300 20.200 27.900C18.600 27.600 17.500 27.100 16 27.100C14.500 27.100 13.400 27.600 11.800 27.900C9.300 28.300 7 26.600 7 23.600C7 19.400 11.600 14 16 14Z"/></g>`

/**
 * The path is drawn around the origin, so x and y fall inside the heart, not at a corner. A size
 * of 50 gives scale 0.5.
 */
export const heart = (x: number, y: number, size: number, fill = '#E02440') =>
  `<path transform="translate(${x} ${y}) scale(${size / 100})" fill="${fill}" d="M0 40C-60 4 -46 -42 -18 -42C-6 -42 0 -30 0 -24C0 -30 6 -42 18 -42C46 -42 60 4 0 40Z"/>`

/** A soft round light behind the animals, and paw prints that wander off. */
function background({ width, height, animals = [] }: Scene, colour: string) {
  const lights = animals.map(
    ([, x, y, size]) => `<circle cx="${x}" cy="${y}" r="${size * 0.62}" fill="${lighten(colour, 0.22)}"/>`,
  )
  // For 1000 by 500 the prints stand at x 140, 400, 660 and 900, y alternates between 430 and 80,
  // and the turns are -30, -2, 26 and 54 degrees.
  const prints = [0.14, 0.4, 0.66, 0.9].map((share, index) =>
    paw(
      width * share,
      height * (index % 2 ? 0.16 : 0.86),
      height * 0.11,
      index * 28 - 30,
      darken(colour, 0.08),
    ),
  )
  return `<rect width="${width}" height="${height}" fill="${colour}"/>${prints.join('')}${lights.join('')}`
}

export function drawScene(scene: Scene) {
  const { width, height, colour, animals = [], words = [], extra = '' } = scene
  const heads = animals.map(([animal, x, y, size, coat]) => headAt(animal, x, y, size, coat))
  const lines = words.map(({ text, fill = '#FFFFFF', anchor = 'start', ...at }) =>
    letter(text, { ...at, fill, anchor, face: 'bold' }),
  )
  // Without a colour the whole background goes, prints and lights included.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">
${colour ? background(scene, colour) : ''}${extra}${heads.join('')}${lines.join('')}</svg>`
}
