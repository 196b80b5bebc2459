/*
 * Draws whole animals as SVG fragments by putting the shared head on a sitting or a crouching
 * body, then scaling and moving the result. The same `pick` chooses the coat for body and head, so
 * their colours belong together. Shapes are painted in the order they are written: the tail lies
 * behind the body and the head comes last, on top.
 */
import { coatOf, headAt, type Animal } from './animal-heads.mts'
import { darken, lighten } from './colour.mts'

/** Whole animals for banners and illustrations, standing on y = 400 in a box of 300 by 400. */
const sitting = (animal: Animal, pick: number, bushyTail: boolean) => {
  const { fur, mark = darken(fur, 0.24), light = lighten(fur, 0.7) } = coatOf(animal, pick)
  // `bushyTail` also decides the collar and its tag, which are added just before the head.
  const tail = bushyTail
    ? `<path d="M214 372C284 380 292 300 262 262" stroke="${mark}" stroke-width="25" fill="none" stroke-linecap="round"/>`
    : `<path d="M214 380C290 396 306 320 268 286C250 270 236 288 250 304" stroke="${fur}" stroke-width="23" fill="none" stroke-linecap="round"/>`
  return `${tail}
<path d="M150 176C214 180 240 290 236 352C232 392 208 400 190 400H110C92 400 68 392 64 352C60 290 86 180 150 176Z" fill="${fur}"/>
<path d="M64 340C58 380 74 400 104 400H128C136 360 100 316 74 326ZM236 340C242 380 226 400 196 400H172C164 360 200 316 226 326Z" fill="${mark}" opacity=".55"/>
<path d="M150 190C182 200 190 250 178 300C170 326 130 326 122 300C110 250 118 200 150 190Z" fill="${light}"/>
<path d="M112 262C106 310 106 350 108 384C106 402 146 402 144 384L146 290ZM188 262C194 310 194 350 192 384C194 402 154 402 156 384L154 290Z" fill="${fur}"/>
<path d="M106 384C104 402 147 402 145 384ZM155 384C153 402 196 402 194 384Z" fill="${light}"/><path d="M119 390v7M132 390v7M168 390v7M181 390v7" stroke="#2B2523" stroke-opacity=".4" stroke-width="2.6"/>
${bushyTail ? '<path d="M100 214Q150 246 200 214" stroke="#E04B43" stroke-width="15" fill="none" stroke-linecap="round"/><circle cx="150" cy="240" r="12" fill="#F6C544"/>' : ''}
${headAt(animal, 150, 122, 208, pick)}`
}

const crouching = (animal: Animal, pick: number) => {
  const { fur, light = lighten(fur, 0.7) } = coatOf(animal, pick)
  return `<circle cx="252" cy="366" r="21" fill="${light}"/><path d="M150 250C236 240 262 320 252 372C246 396 220 400 200 400H100C80 400 54 396 48 372C38 320 64 240 150 250Z" fill="${fur}"/>
<ellipse cx="150" cy="352" rx="52" ry="48" fill="${light}"/><ellipse cx="108" cy="390" rx="27" ry="12" fill="${light}"/><ellipse cx="192" cy="390" rx="27" ry="12" fill="${light}"/>${headAt(animal, 150, 228, 208, pick)}`
}

/**
 * An animal left out here is still drawn, by its head alone.
 */
const bodies: Partial<Record<Animal, (pick: number) => string>> = {
  dog: (pick) => sitting('dog', pick, true),
  terrier: (pick) => sitting('terrier', pick, true),
  cat: (pick) => sitting('cat', pick, false),
  rabbit: (pick) => crouching('rabbit', pick),
  guineaPig: (pick) => crouching('guineaPig', pick),
  hamster: (pick) => crouching('hamster', pick),
}

/** The animal with its feet on (x, y), `height` high when it sits up. */
export const standing = (animal: Animal, x: number, y: number, height: number, pick = 0): string => {
  // The lone head is centred at y = 312 and 176 wide, so its box ends at 312 + 88 = 400, on the
  // same ground line as the bodies.
  const body = bodies[animal]?.(pick) ?? headAt(animal, 150, 312, 176, pick)
  // Point (150, 400) of the drawing must land on (x, y): a height of 200 gives scale 0.5 and a
  // shift of x - 75 and y - 200.
  const scale = height / 400
  return `<g transform="translate(${x - 150 * scale} ${y - 400 * scale}) scale(${scale})">${body}</g>`
}
