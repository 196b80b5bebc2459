/*
 * Describes the pictures of the content pages as data: each is a scene with a size and, as needed,
 * a colour, animals, words and extra SVG. Small helpers fix the sizes and layouts that recur, and
 * the table of departments is expanded into tiles and cards. Everything is computed once, while
 * the module loads, and gathered in the record at the end, where a name leads to its scene. The
 * drawing of a scene is left to whoever reads that record.
 */
import type { Animal } from '../pictures/animal-heads.mts'
import { letter } from '../pictures/lettering.mts'
import { propAt, type Prop } from '../pictures/props.mts'
import { heart, type Scene } from './scenes.mts'

/**
 * These names don't cover every use of a colour. The dog department writes '#0B3B37' out itself,
 * for example, so changing deep leaves its card as it was.
 */
const green = '#00871E'
const deep = '#0B3B37'
const cream = '#F0E6DC'
const lime = '#C3EB32'
const violet = '#5537CD'
const red = '#C41F38'
const sky = '#CFEFF4'
const yellow = '#FFE48A'

/**
 * The type keeps width and height out of the argument, so a caller can't override the 400 by 400
 * that positions such as 200, 200 count on as the middle.
 */
const square = (scene: Omit<Scene, 'width' | 'height'>): Scene => ({ width: 400, height: 400, ...scene })
/**
 * Wide format for shop and offer pictures. Their animals stand at about 500 of the 654, which
 * leaves the left side free for words.
 */
const tile = (scene: Omit<Scene, 'width' | 'height'>): Scene => ({ width: 654, height: 360, ...scene })

/** A thing that stands for a subject of the help pages. */
const topic = (colour: string, prop: Prop): Scene => square({ colour, extra: propAt(prop, 200, 330, 260) })

/**
 * Puts a large line above a smaller one at the left and one animal at the right. The coat picks a
 * variant of the animal and is 0 unless given. The words become part of the picture, so a changed
 * offer needs a change here as well as in offers.mts.
 */
const offer = (first: string, second: string, colour: string, animal: Animal, coat = 0) =>
  tile({
    colour,
    animals: [[animal, 480, 190, 260, coat]],
    words: [
      { text: first, x: 40, y: 170, size: 68 },
      { text: second, x: 40, y: 230, size: 34 },
    ],
  })

/**
 * An SVG fragment without its own svg element, for the 400 by 252 scene "tovenwick-club-card",
 * whose size must stay the same as the one written here. The clip path is needed because the green
 * circle is bigger than the card: with its centre at 330 and a radius of 130 it would reach 460,
 * past the right edge and the rounded corners.
 */
const clubCard = `<rect width="400" height="252" rx="22" fill="#002828"/><clipPath id="card"><rect width="400" height="252" rx="22"/></clipPath><g clip-path="url(#card)"><circle cx="330" cy="150" r="130" fill="${green}"/><circle cx="330" cy="150" r="92" fill="${lime}"/></g>
${letter('Tovenwick', { x: 28, y: 66, size: 40, fill: '#FFFFFF', anchor: 'start', face: 'bold' })}${letter('Club', { x: 28, y: 106, size: 34, fill: lime, anchor: 'start', face: 'bold' })}
<rect x="28" y="196" width="150" height="10" rx="5" fill="#FFFFFF" opacity=".5"/><rect x="28" y="216" width="96" height="10" rx="5" fill="#FFFFFF" opacity=".3"/>`

/**
 * Two lines of lettering, both placed at x 156, half the width of 312. No colour is set for the
 * scene.
 */
const wordmark = (name: string): Scene => ({
  width: 312,
  height: 120,
  extra:
    letter('Tovenwick', { x: 156, y: 50, size: 46, fill: green, face: 'bold' }) +
    letter(name, { x: 156, y: 102, size: 46, fill: '#002828', face: 'bold' }),
})

/**
 * Each row yields three pictures, so the slug "dog" gives "tiles/dog", "cards/dog-offers" and
 * "cards/dog-new". The colour is used by the "new" card alone; the offers card is red for every
 * department and the tile has none. The table must stay above tiles and cards, which read it as
 * soon as the module loads.
 */
const departments: [slug: string, words: string, animal: Animal, colour: string][] = [
  ['dog', 'for dogs', 'dog', '#0B3B37'],
  ['cat', 'for cats', 'cat', violet],
  ['small-animal', 'for small pets', 'rabbit', '#8A3B12'],
  ['bird-and-wildlife', 'for the birds', 'robin', '#1C6E4C'],
  ['fish', 'for fish', 'tropicalFish', '#0059AB'],
  ['reptile', 'for reptiles', 'tortoise', '#55701A'],
]

/** One animal at the right of a tile in any colour. */
const tiles = Object.fromEntries(
  departments.map(([slug, , animal]) => [`tiles/${slug}`, tile({ animals: [[animal, 500, 190, 250]] })]),
)

/** Two picture cards for each department of the shop. */
const cards = Object.fromEntries(
  departments.flatMap(([slug, words, animal, colour]) => [
    [`cards/${slug}-offers`, offer('Offers', words, red, animal)],
    [`cards/${slug}-new`, offer('New in', words, colour, animal, 1)],
  ]),
)

/** Pictures of the content pages, by their name under "images/" without its ending. */
export const pictures: Record<string, Scene> = {
  'tovenwick-club-card': { width: 400, height: 252, extra: clubCard, animals: [['dog', 318, 156, 150]] },
  'home/puppy-school': tile({ colour: violet, animals: [['terrier', 500, 195, 270]] }),
  'home/winter-walks': tile({ colour: '#D92A21', animals: [['dog', 500, 195, 275, 3]] }),
  'home/small-pets': tile({
    colour: deep,
    animals: [
      ['guineaPig', 420, 230, 190],
      ['rabbit', 545, 175, 215, 1],
    ],
  }),
  'home/wild-birds': tile({
    colour: '#1C6E4C',
    animals: [['robin', 500, 190, 250]],
    words: [
      { text: 'Feed the birds', x: 40, y: 160, size: 46 },
      { text: 'this winter', x: 40, y: 214, size: 46 },
      { text: 'Seed, suet and feeders', x: 40, y: 270, size: 24 },
    ],
  }),
  'join-the-club': {
    width: 654,
    height: 444,
    animals: [
      ['cat', 160, 250, 240],
      ['dog', 340, 200, 320],
      ['rabbit', 525, 265, 210],
    ],
    extra: heart(330, 30, 50) + heart(90, 90, 34) + heart(560, 100, 40),
  },
  'guest-offers': {
    width: 400,
    height: 112,
    extra: letter('Tovenwick Club', { x: 200, y: 74, size: 50, fill: lime, face: 'bold' }),
  },
  'club-news': square({ animals: [['budgie', 200, 205, 280, 1]] }),

  'offers/dog-treats': offer('3 for 2', 'on dog treats', green, 'dog'),
  'offers/cat-food': offer('Save £6', 'on big cat packs', violet, 'cat', 1),
  'offers/small-pet': offer('20% off', 'hay and bedding', deep, 'rabbit'),
  'offers/wild-bird': offer('2 for £10', 'on bird food', '#1C6E4C', 'robin'),
  'offers/aquatics': offer('15% off', 'all aquariums', '#0059AB', 'tropicalFish'),
  'offers/puppy': offer('£10 off', 'puppy starter kits', red, 'terrier', 2),

  'content/insurance': square({ animals: [['dog', 200, 200, 320, 2]] }),
  'content/repeat-delivery': square({ animals: [['cat', 200, 200, 320]] }),
  'content/events': square({ colour: yellow, animals: [['rabbit', 200, 210, 300]] }),
  'content/charity': square({ animals: [['terrier', 200, 200, 300]], extra: heart(330, 80, 70) }),
  'content/register-pets': square({
    animals: [
      ['cat', 130, 250, 220, 1],
      ['dog', 260, 180, 280],
    ],
  }),
  'content/welcome-pets': square({ animals: [['dog', 200, 200, 320]] }),
  'content/live-chat': square({ animals: [['terrier', 200, 200, 380]] }),
  'content/sign-in-tile': square({ colour: cream, animals: [['hamster', 200, 205, 290]] }),
  'content/delivery': topic(sky, 'parcel'),
  'content/returns': topic(yellow, 'pound'),
  'content/club': topic('#DDF6C0', 'star'),
  'content/subscriptions': topic('#E0D9FF', 'calendar'),
  'content/website': topic(cream, 'phone'),
  'content/pets': topic('#FFE7E6', 'paw'),
  'content/other': topic(sky, 'info'),
  ...cards,
  ...tiles,
  'logos/grooming': wordmark('Grooming'),
  'logos/vets': wordmark('Vets'),
  'logos/events': wordmark('Events'),
}
