/*
 * Lists ready-made pictures under their names, each as a function that returns SVG text when it is
 * called. Most entries go through picture and on to drawScene, with helpers that fix the size and
 * the places, so that an entry names little more than animal, coat and prop. Badges, the insurer's
 * shape and one word picture write their SVG themselves. In the salon pictures a terrier joins the
 * first animal, with the next coat modulo 3: coat 2 gives 0 and coat 3 gives 1.
 */
import type { Animal } from './animal-heads.mts'
import { letterBlock } from './lettering.mts'
import { propAt, type Prop } from './props.mts'
import { drawProp, drawScene, type Actor, type Scene, type Thing } from './scenes.mts'

/**
 * Background of the wide pictures: look always uses mint, while salon falls back to rose unless an
 * entry passes mint.
 */
const mint = '#CDEFD8'
const rose = '#FBCBD2'

/**
 * Returns a function instead of a drawing, so loading this module fills the table without drawing
 * a scene, and each call draws anew. An undefined colour yields a see-through picture, and an
 * undefined place falls to drawScene's default, garden, which shows only when there is a colour.
 */
const picture =
  (
    width: number,
    height: number,
    colour: string | undefined,
    cast: Actor[],
    things: Thing[] = [],
    place?: Scene['place'],
  ) =>
  () =>
    drawScene({ width, height, colour, cast, things, place })

/** Somebody beside a thing of the groomer's, for the head of a page. */
const client = (animal: Animal, coat: number, prop: Prop) =>
  picture(700, 700, undefined, [[animal, 0.42, 0.86, coat]], [[prop, 0.8, 0.3]])

/** A wide look into the salon. */
const salon = (animal: Animal, coat: number, prop: Prop, colour = rose) =>
  picture(
    900,
    400,
    colour,
    [
      [animal, 0.36, 0.78, coat],
      ['terrier', 0.58, 0.6, (coat + 1) % 3],
    ],
    [[prop, 0.78, 0.4]],
    'home',
  )

/** One of the seven things that a groomer looks at. */
const look = (animal: Animal, coat: number, prop: Prop) =>
  picture(900, 400, mint, [[animal, 0.4, 0.84, coat]], [[prop, 0.7, 0.45]], 'home')

/**
 * Half of the stroke of 8 lies outside the rectangle, so starting at 4 and taking 8 off the width
 * puts its outer edge right on the picture's edge: at width 300 the rectangle runs from 4 to 296
 * and the stroke from 0 to 300.
 */
const badge = (words: string, width: number, colour: string) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="300" viewBox="0 0 ${width} 300"><rect x="4" y="4" width="${width - 8}" height="292" rx="24" fill="#fff" stroke="${colour}" stroke-width="8"/>${propAt('star', width / 2, 118, 84)}${letterBlock(words, { x: width / 2, y: 200, size: 44, maxWidth: width - 60, maxLines: 2, fill: colour, leading: 1 })}</svg>`

/**
 * The curve runs from the lower right corner back to the upper left, and nothing is painted below
 * it, so that part stays see-through.
 */
const insurer = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="360" height="200" viewBox="0 0 360 200"><path d="M0 0H360V200C200 200 60 130 0 0Z" fill="#0052A4"/>${letterBlock('Petplan', { x: 216, y: 92, size: 60, maxWidth: 230, maxLines: 1, fill: '#FFFFFF', leading: 1 })}</svg>`

/**
 * Shares are of 800 here: an actor at 0.34 with height 0.6 gets x 272 and height 480. Actors named
 * later paint over earlier ones.
 */
const insured = (...cast: Actor[]) => picture(800, 800, undefined, cast)

/** Pictures of the groomer's and the insurer's pages, by their name without its ending. */
export const servicePictures: Record<string, () => string> = {
  'grooming/grooming-about-hero': client('dog', 2, 'shears'),
  'grooming/grooming-faqs-hero': client('dog', 0, 'info'),
  'grooming/grooming-7points-hero': client('terrier', 1, 'stethoscope'),
  'grooming/grooming-upgrade-hero': client('terrier', 2, 'bath'),
  'grooming/grooming-main-why-us': picture(500, 500, undefined, [['terrier', 0.5, 0.9, 1]]),
  'grooming/grooming-find-groomer-banner': salon('dog', 1, 'bath'),
  'grooming/grooming-upgrade-grooming-treatments': salon('terrier', 2, 'bath'),
  'grooming/grooming-upgrades-other-services': salon('dog', 3, 'shears', mint),
  'grooming/about-who-we-are': salon('dog', 0, 'heart'),
  'grooming/about-we-care': salon('terrier', 0, 'heart', mint),
  'grooming/about-why-choose-us': salon('dog', 2, 'star'),
  'grooming/about-our-training': salon('terrier', 1, 'shears', mint),
  'grooming/about-our-salons': salon('dog', 1, 'bath'),
  'grooming/about-our-treatments': salon('terrier', 2, 'gift', mint),
  'grooming/grooming-7points-point1': look('dog', 2, 'shears'),
  'grooming/grooming-7points-point2': look('dog', 0, 'info'),
  'grooming/grooming-7points-point3': look('terrier', 1, 'info'),
  'grooming/grooming-7points-point4': look('dog', 1, 'bowl'),
  'grooming/grooming-7points-point5': look('terrier', 0, 'heart'),
  'grooming/grooming-7points-point6': look('dog', 3, 'paw'),
  'grooming/grooming-7points-point7': look('terrier', 2, 'bath'),

  'pet-plan-images/petplan-halfcircle': insurer,
  'pet-plan-images/puppy-cat-no-bg': insured(['dog', 0.34, 0.6, 1], ['cat', 0.68, 0.5]),
  'pet-plan-images/multi-pet': insured(['dog', 0.28, 0.6, 3], ['cat', 0.54, 0.48, 2], ['rabbit', 0.78, 0.46]),
  'pet-plan-images/puppy': insured(['terrier', 0.5, 0.62, 2]),
  'pet-plan-images/kitten': insured(['cat', 0.5, 0.58, 1]),
  'pet-plan-images/defaqto': badge('5 Star', 300, '#5537CD'),
  'pet-plan-images/trusted': badge('Trusted service', 420, '#8A6A00'),
  'pet-plan-images/vet-trust': badge('Trusted by vets', 420, '#0052A4'),
  'pet-plan-images/your-dog': badge('Your Dog', 360, '#00871E'),
  'pet-plan-images/your-cat': badge('Your Cat', 360, '#C41F38'),
  'pet-plan-images/surgery-icon': () => drawProp('shield'),
  'existing-policy-holder.image': picture(
    700,
    500,
    undefined,
    [
      ['dog', 0.32, 0.86],
      ['cat', 0.62, 0.68, 1],
    ],
    [['phone', 0.86, 0.34]],
  ),
  'feefo-gold-trusted-service-award': badge('Gold award', 300, '#8A6A00'),
  'feefo-logo': () =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="72" viewBox="0 0 300 72">${letterBlock('feefo', { x: 150, y: 54, size: 64, maxWidth: 290, maxLines: 1, fill: '#1A1A1A', leading: 1 })}</svg>`,
}
