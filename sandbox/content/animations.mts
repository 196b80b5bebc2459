/*
 * Builds Lottie documents in which SVG pictures pop up from nothing and some of them rock from
 * side to side. A sprite holds a picture, its place and its steps in seconds; animation embeds the
 * pictures as base64 and gives each a layer, while animate turns seconds into frames. The exported
 * entries are functions, so a document is drawn when its entry is called.
 */
import { drawHead, type Animal } from '../pictures/animal-heads.mts'
import { drawNamedPicture } from '../pictures/named-pictures.mts'
import type { Prop } from '../pictures/props.mts'
import { drawProp } from '../pictures/scenes.mts'

/** When (seconds) a value is reached; the way there eases in and out. */
type Steps = [at: number, value: number[]][]

interface Sprite {
  svg: string
  width: number
  height: number
  x: number
  /** Where its foot stands. */
  y: number
  /**
   * Percent along each axis: a head 400 wide at 26 shows 104 wide.
   */
  scale: Steps
  /**
   * Degrees around the foot, since the layer's anchor is the bottom middle of the picture.
   */
  turn?: Steps
  opacity?: Steps
}

/**
 * Frames per second: a step at 0.35 seconds falls on frame 21.
 */
const rate = 60
/**
 * Curve handles between two key frames: the way out starts flat and the way in ends flat.
 */
const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.4], y: [0] } }

/**
 * Several steps become key frames. A single one becomes a fixed value and its time is ignored; a
 * list of one number is unwrapped, so [100] gives 100, while a scale stays a list.
 */
const animate = (steps: Steps) =>
  steps.length > 1
    ? { a: 1, k: steps.map(([at, value]) => ({ t: at * rate, s: value, ...ease })) }
    : { a: 0, k: steps[0]?.[1].length === 1 ? steps[0][1][0] : steps[0]?.[1] }

/** A Lottie document of pictures that pop up, nod and turn. */
function animation(width: number, height: number, seconds: number, sprites: Sprite[]) {
  // Layers last from the first frame to the last, so a sprite that comes later stays hidden by its
  // starting scale of 0.
  const common = { ty: 2, ip: 0, op: seconds * rate, st: 0, sr: 1, bm: 0, ddd: 0, ao: 0 }
  // Layers and assets are tied by the sprite's index, which is given before the layers are
  // reversed. The last sprite listed therefore ends up on top and still finds its own picture.
  return {
    v: '5.7.0',
    fr: rate,
    ip: 0,
    op: seconds * rate,
    w: width,
    h: height,
    ddd: 0,
    assets: sprites.map(({ svg, ...size }, index) => ({
      id: `picture-${index}`,
      w: size.width,
      h: size.height,
      u: '',
      p: `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`,
      e: 1,
    })),
    // The first layer lies on top.
    layers: sprites
      .map((sprite, index) => ({
        ...common,
        ind: index + 1,
        nm: `picture ${index + 1}`,
        refId: `picture-${index}`,
        ks: {
          o: animate(sprite.opacity ?? [[0, [100]]]),
          r: animate(sprite.turn ?? [[0, [0]]]),
          p: { a: 0, k: [sprite.x, sprite.y, 0] },
          a: { a: 0, k: [sprite.width / 2, sprite.height, 0] },
          s: animate(sprite.scale),
        },
      }))
      .toReversed(),
  }
}

/**
 * Overshoots by 12% before settling: grow(0.2, 62) is 0 at 0.2 seconds, 69.44 at 0.55 and 62 at
 * 0.75.
 */
const grow = (from: number, size = 100): Steps => [
  [from, [0, 0, 100]],
  [from + 0.35, [size * 1.12, size * 1.12, 100]],
  [from + 0.55, [size, size, 100]],
]

/**
 * The viewBox is 200 units across 400 pixels. The pixel size must match the width and height in
 * friend, which place the anchor.
 */
const head = (animal: Animal, coat = 0) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="400" viewBox="0 0 200 200">${drawHead(animal, coat)}</svg>`

/**
 * The rocking starts 0.05 seconds after the growth has settled and ends upright 2 seconds after
 * from, so the document must last at least that long to show it whole.
 */
const friend = (animal: Animal, coat: number, x: number, y: number, size: number, from: number): Sprite => ({
  svg: head(animal, coat),
  width: 400,
  height: 400,
  x,
  y,
  scale: grow(from, size),
  turn: [
    [from + 0.6, [0]],
    [from + 1, [-7]],
    [from + 1.5, [7]],
    [from + 2, [0]],
  ],
})

const thing = (prop: Prop, x: number, y: number, size: number, from: number): Sprite => ({
  svg: drawProp(prop),
  width: 240,
  height: 240,
  x,
  y,
  scale: grow(from, size),
})

/** The animation documents of the content network, by their file name. */
export const animations: Record<string, () => object> = {
  'home-screen-animation.json': () =>
    animation(390, 844, 6, [
      {
        svg: drawNamedPicture('splash-logo'),
        width: 520,
        height: 200,
        x: 195,
        y: 400,
        scale: grow(0.2, 62),
      },
      friend('cat', 0, 92, 560, 26, 1.1),
      friend('dog', 0, 195, 570, 34, 0.8),
      friend('rabbit', 1, 298, 560, 26, 1.4),
    ]),
  'home-guest-animation.json': () =>
    animation(654, 444, 4, [
      friend('cat', 0, 150, 410, 60, 0.1),
      friend('rabbit', 1, 512, 410, 56, 0.3),
      friend('dog', 0, 330, 420, 84, 0),
      thing('heart', 440, 110, 26, 0.9),
      thing('heart', 224, 120, 18, 1.1),
    ]),
  'order-conf-animation.json': () =>
    animation(400, 400, 4, [
      friend('dog', 1, 200, 250, 56, 0.5),
      thing('parcel', 200, 380, 92, 0),
      thing('heart', 318, 110, 26, 1.2),
      thing('heart', 82, 130, 19, 1.4),
    ]),
}
