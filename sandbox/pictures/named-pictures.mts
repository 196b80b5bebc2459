/*
 * Maps picture names to drawings and returns the finished drawing as a string. The small builders
 * at the top only wrap a call to one of the scene functions, so building the tables draws nothing;
 * a picture is drawn when its name is asked for, and drawn anew on each request. A name is looked
 * up first among the exact entries, then against the patterns in their order, and a family scene
 * answers whatever is left.
 */
import type { Animal } from './animal-heads.mts'
import type { Prop } from './props.mts'
import {
  drawAvatar,
  drawFace,
  drawLogo,
  drawProp,
  drawScene,
  type Actor,
  type Scene,
  type Thing,
} from './scenes.mts'
import { servicePictures } from './service-pictures.mts'

/**
 * Shared backgrounds, used by the named entries, the hints and the fallback alike, so a change
 * here reaches all of them. The logos and the avatars for the pet kinds write their colours out
 * themselves: changing `green` alters the club card but leaves the logo that has the same value as
 * it is.
 */
const sky = {
  mint: '#CDEFD8',
  blue: '#BFE3F2',
  peach: '#FFD9BF',
  lilac: '#DDD4F7',
  sun: '#FFE9A8',
  rose: '#FBCBD2',
  green: '#00AA28',
  dark: '#0B5B34',
  purple: '#5537CD',
}

/**
 * Landscape scene of 1200 by 800, the shape of the banners. The first number after an animal or
 * thing is its place across the width as a share: 0.25 to 0.75 is the middle half, 300 to 900
 * here, so whatever a phone has to show belongs in that band.
 */
const wide =
  (colour: string | undefined, cast: Actor[], things: Thing[] = [], place?: Scene['place']) =>
  () =>
    drawScene({ width: 1200, height: 800, colour, cast, things, place })
/**
 * Upright scene of 800 by 1000. Positions are shares and not pixels, so a cast can be moved
 * between the three shapes without converting its numbers, though animals that stand apart in a
 * wide picture come closer together in this one.
 */
const tall =
  (colour: string | undefined, cast: Actor[], things: Thing[] = [], place?: Scene['place']) =>
  () =>
    drawScene({ width: 800, height: 1000, colour, cast, things, place })
/**
 * Scene of 700 by 700. The colour comes before the cast, so a picture without a background colour
 * of its own has to pass `undefined` there to reach the later arguments.
 */
const square =
  (colour: string | undefined, cast: Actor[], things: Thing[] = [], place?: Scene['place']) =>
  () =>
    drawScene({ width: 700, height: 700, colour, cast, things, place })
/**
 * The colour is required here, unlike in the scene builders; a coat that is left out goes on as
 * `undefined`, which leaves the choice to drawAvatar.
 */
const avatar = (animal: Animal, colour: string, coat?: number) => () => drawAvatar(animal, colour, coat)
/**
 * Takes no colour, so the same animal can serve under several names, as the budgie does for both
 * `pet-types/bird` and `bird-green`.
 */
const face = (animal: Animal, coat?: number) => () => drawFace(animal, coat)
const icon = (prop: Prop) => () => drawProp(prop)

/**
 * The shears stand at 0.84 of the width in each salon picture, so the animals passed in keep to
 * the left of that: 0.42 for one alone, 0.34 and 0.62 for a pair.
 */
const salon = (...cast: Actor[]) => square(sky.rose, cast, [['shears', 0.84, 0.22]], 'home')

/** Pictures that are asked for by name, without their ending. */
const pictures: Record<string, () => string> = {
  // Of a banner, phones show the middle half.
  'banners/dogs': wide(sky.mint, [
    ['dog', 0.34, 0.58],
    ['terrier', 0.51, 0.46, 1],
    ['dog', 0.66, 0.56, 3],
  ]),
  'banners/cats': wide(
    sky.lilac,
    [
      ['cat', 0.36, 0.57],
      ['cat', 0.62, 0.5, 1],
    ],
    [['wool', 0.82, 0.17]],
    'home',
  ),
  'banners/small-pets': wide(sky.sun, [
    ['hamster', 0.31, 0.42],
    ['guineaPig', 0.45, 0.5],
    ['rabbit', 0.63, 0.66, 2],
  ]),
  'banners/birds': wide(sky.blue, [
    ['robin', 0.34, 0.62],
    ['budgie', 0.52, 0.72],
    ['budgie', 0.68, 0.62, 1],
  ]),
  'banners/fish': wide('#8FD3E6', [
    ['tropicalFish', 0.33, 0.74],
    ['fish', 0.52, 0.56],
    ['tropicalFish', 0.69, 0.6, 1],
  ]),
  'banners/reptiles': wide(sky.peach, [
    ['tortoise', 0.38, 0.8],
    ['gecko', 0.66, 0.66, 1],
  ]),
  'banners/family': wide(sky.peach, [
    ['dog', 0.24, 0.64, 1],
    ['cat', 0.45, 0.5, 1],
    ['rabbit', 0.64, 0.52],
    ['guineaPig', 0.81, 0.4, 1],
  ]),
  'banners/tidewell': wide(
    sky.lilac,
    [
      ['dog', 0.34, 0.58],
      ['cat', 0.54, 0.5, 2],
    ],
    [['parcel', 0.69, 0.24]],
    'home',
  ),
  'banners/offers': wide(
    sky.rose,
    [
      ['terrier', 0.34, 0.55],
      ['cat', 0.58, 0.52],
    ],
    [['tag', 0.71, 0.2]],
    'home',
  ),
  'banners/health': wide(
    sky.mint,
    [
      ['dog', 0.32, 0.6, 1],
      ['cat', 0.56, 0.5],
    ],
    [['shield', 0.78, 0.25]],
  ),
  'banners/club': wide(
    sky.sun,
    [
      ['dog', 0.32, 0.6, 2],
      ['rabbit', 0.56, 0.5, 1],
    ],
    [['gift', 0.78, 0.24]],
    'home',
  ),
  'banners/puppy': wide(
    sky.blue,
    [
      ['dog', 0.36, 0.52, 1],
      ['terrier', 0.6, 0.42, 2],
    ],
    [['bowl', 0.79, 0.15]],
    'home',
  ),
  // Its title lies over the left half.
  'banners/film': wide(sky.dark, [
    ['dog', 0.76, 0.56],
    ['cat', 0.91, 0.5, 1],
  ]),
  'dog-avatar': avatar('dog', '#E6FDFF'),
  'cat-avatar': avatar('cat', '#F5E6FF'),
  'small-animal-avatar': avatar('rabbit', '#FFFADB'),
  'bird-avatar': avatar('budgie', '#FFE7E6'),
  'fish-avatar': avatar('fish', '#E6FDFF'),
  'reptile-avatar': avatar('gecko', '#FFFADB', 1),
  'pet-types/dog': face('dog'),
  'pet-types/cat': face('cat'),
  'pet-types/small-animal': face('rabbit'),
  'pet-types/bird': face('budgie'),
  'pet-types/fish': face('fish'),
  'pet-types/reptile': face('gecko', 1),
  'pet-types/horse': face('horse'),
  'offers-avatar': square(sky.rose, [], [['tag', 0.5, 0.6]], 'home'),
  'dog-green': square(undefined, [['dog', 0.5, 0.96, 1]]),
  'cat-green': square(undefined, [['cat', 0.5, 0.96]]),
  'small-animal-green': square(undefined, [['rabbit', 0.5, 0.96]]),
  'bird-green': face('budgie'),
  'fish-green': face('fish'),
  'reptile-green': face('gecko'),
  'horse-green': face('horse'),
  'dog-illustrations': wide(undefined, [
    ['dog', 0.26, 0.9],
    ['terrier', 0.52, 0.7, 1],
    ['dog', 0.78, 0.84, 2],
  ]),
  'empty-basket': wide(undefined, [['cat', 0.36, 0.9, 1]], [['basket', 0.66, 0.44]]),
  error: square(undefined, [['cat', 0.4, 0.84, 1]], [['wool', 0.78, 0.27]]),
  'no-vouchers-illustration': square(undefined, [['cat', 0.42, 0.66]], [['balloon', 0.78, 0.5]]),
  'onboarding-tutorial-image': tall(
    sky.mint,
    [
      ['dog', 0.3, 0.38],
      ['cat', 0.72, 0.33, 1],
    ],
    [['phone', 0.51, 0.2]],
  ),
  'my-pets-landing-heath-plan-image': square(undefined, [['dog', 0.5, 0.94, 1]]),
  'Advice-Inactive': square(undefined, [
    ['dog', 0.36, 0.78],
    ['cat', 0.68, 0.62, 1],
  ]),
  'pets-illustration-vip-club': wide(undefined, [
    ['dog', 0.3, 0.9],
    ['cat', 0.54, 0.72],
    ['rabbit', 0.77, 0.74, 1],
  ]),
  'splash-logo': () => drawLogo('Tovenwick', '', '#FFFFFF'),
  'tovenwick-logo-outline': () => drawLogo('Tovenwick', '', '#00AA28'),
  'tovenwick-club-logo': () => drawLogo('Tovenwick', 'Club', '#00AA28'),
  'tovenwick-club-card': wide(
    sky.green,
    [
      ['dog', 0.38, 0.64],
      ['cat', 0.64, 0.54],
    ],
    [],
    'home',
  ),
  'tovenwick-tidewell-box-template-rgb-1': icon('parcel'),
  'grooming/grooming-logo': () => drawLogo('Tovenwick', '', '#FFFFFF'),
  'info-icon-outline': icon('info'),
  label: icon('tag'),
  gifthand: icon('gift'),
  'tovenwick-club-card-with-paw-1': icon('paw'),
  'pet-plan-images/benefit-calendar': icon('calendar'),
  'pet-plan-images/benefit-hand-and-heart': icon('heart'),
  'pet-plan-images/benefit-phone': icon('phone'),
  'pet-plan-images/benefit-wallet': icon('wallet'),
  'pet-plan-images/calendar': icon('calendar'),
  'pet-plan-images/diagnostic-tests-icon': icon('stethoscope'),
  'pet-plan-images/dog-timer': icon('calendar'),
  'pet-plan-images/hereditary-conditions': icon('heart'),
  'pet-plan-images/pawprint-heart': icon('paw'),
  'pet-plan-images/physiotherapy-icon': icon('heart'),
  'pet-plan-images/pound-sign': icon('pound'),
  'pet-plan-images/prescription-medicine-icon': icon('medicine'),
  'pet-plan-images/vet': icon('stethoscope'),
  'pet-plan-images/dog': square(undefined, [['dog', 0.5, 0.96]]),
  'pet-plan-images/cat': square(undefined, [['cat', 0.5, 0.96]]),
  'pet-plan-images/rabbit': square(undefined, [['rabbit', 0.5, 0.96]]),
  'pet-plan-images/multiple-pet': wide(undefined, [
    ['dog', 0.3, 0.9, 3],
    ['cat', 0.55, 0.72, 2],
    ['rabbit', 0.78, 0.72],
  ]),
  'health-plan/adviser': avatar('terrier', sky.mint),
  'health-plan/dog-green-bg': wide(sky.dark, [['dog', 0.78, 0.76]]),
  'health-plan/cat-green-bg': wide(sky.dark, [['cat', 0.78, 0.7]]),
  'health-plan/importance': wide(
    sky.mint,
    [
      ['dog', 0.36, 0.66, 2],
      ['cat', 0.62, 0.54],
    ],
    [['shield', 0.84, 0.24]],
  ),
  'health-plan/dog-scratching-illustration': square(undefined, [['terrier', 0.5, 0.92]]),
  'grooming/grooming-main-hero': square(undefined, [['terrier', 0.44, 0.88, 2]], [['bath', 0.76, 0.34]]),
  'grooming/grooming-services-hero': square(undefined, [['dog', 0.44, 0.88, 1]], [['shears', 0.82, 0.28]]),
  'grooming/grooming-doodle-illustration': square(
    undefined,
    [['terrier', 0.42, 0.88]],
    [['shears', 0.82, 0.32]],
  ),
  'grooming/grooming-services-type-short': salon(['dog', 0.42, 0.7, 3]),
  'grooming/grooming-services-type-long': salon(['terrier', 0.42, 0.7, 2]),
  'grooming/grooming-services-type-wire': salon(['terrier', 0.42, 0.7]),
  ...servicePictures,
}

/** What a name hints at, for pictures that have no entry of their own. */
const hints: [RegExp, () => string][] = [
  [/award/, icon('star')],
  [/logo/, () => drawLogo('Tovenwick', '', '#002828')],
  [/groom|salon|training/, salon(['terrier', 0.34, 0.64, 1], ['dog', 0.62, 0.56, 1])],
  [/horse|pony/, face('horse')],
  [/cat(?!egor)/, square(sky.lilac, [['cat', 0.5, 0.74]])],
  [/rabbit|small/, square(sky.sun, [['rabbit', 0.5, 0.74]])],
  [/bird/, square(sky.blue, [['budgie', 0.5, 0.9]])],
  [/fish|aqua/, square(sky.blue, [['fish', 0.5, 0.96]])],
]

/**
 * Last resort for names that neither table knows. No hint looks for dogs, so a name like `dog-bed`
 * ends up here and still gets a dog, with a cat beside it.
 */
const family = square(sky.mint, [
  ['dog', 0.36, 0.7],
  ['cat', 0.68, 0.56, 1],
])

/**
 * The first matching hint wins, so their order matters: `award-logo` gives the star and not the
 * logo, and `small-cat` gives the cat and not the rabbit. The pattern for cats skips `category`,
 * which lets `category-fish` go on to the fish. Patterns respect case. Entries from
 * servicePictures are spread in last and replace any of the same name above them. The closing call
 * is what draws the picture.
 */
export const drawNamedPicture = (name: string): string =>
  (pictures[name] ?? hints.find(([pattern]) => pattern.test(name))?.[1] ?? family)()
