/*
 * Draws product packs as SVG, each from the same kind of label and in a space of 600 by 600.
 * drawPack picks the function for a kind, which sets down the ground, clips the printed surface to
 * the pack's outline and adds lids, seams or side panels around it; canvas then wraps the result.
 * Upright packs share one front laid out in shares of a box, while the wide carton and the tray
 * place their words by hand. Later markup covers earlier markup, so the order inside each string
 * is part of the drawing.
 */
import { headAt, type Animal } from './animal-heads.mts'
import { canvas, ground } from './canvas.mts'
import { darken, inkOn, lighten } from './colour.mts'
import { flavourMark, type FlavourMark } from './flavour-marks.mts'
import { letter, letterBlock } from './lettering.mts'

/**
 * `main` covers the printed surface and decides the ink on it; `accent` colours rings, wave edges,
 * lids and caps, and gives the pale tint behind the animal.
 */
export type BrandColours = { main: string; accent: string }

export type PackLabel = {
  brand: string
  colours: BrandColours
  animal: Animal
  coat: number
  /** "Adult", "Puppy", "Indoor". */
  title: string
  flavour: string
  mark: FlavourMark
  /**
   * May be empty: front then leaves the line out, and the wide carton and the tray draw a group
   * with nothing in it.
   */
  size: string
}

/** What stands on the front: the same words and animal, laid into the box that a pack offers. */
type Front = { x: number; y: number; width: number; height: number; wave?: boolean }

/**
 * Everything is placed by shares of the box, so a pack only has to say where its printable area
 * lies. The wave is painted first because the flavour and size are written on it, and it runs down
 * to 1.1 of the height to fill a curved base; the caller's clip cuts off the rest. Without the
 * wave, those words stand on the main colour and take its ink.
 */
const front = (label: PackLabel, { x, y, width, height, wave = true }: Front): string => {
  const { main, accent } = label.colours
  const centre = x + width / 2
  const pale = lighten(accent, 0.82)
  const at = (share: number) => y + height * share
  // The smaller share wins, so the disc fits narrow boxes as well as low ones. In the bag's box of
  // 344 by 464 that is 185.6 from the height against 213.28 from the width; the width takes over
  // once a box is more than 1.55 times as tall as it is wide.
  const disc = Math.min(width * 0.62, height * 0.4)
  const ink = inkOn(main)
  // Words on the wave need a dark colour whatever the main one is. White ink means that the main
  // colour is dark already, so a deeper shade of it serves; otherwise the accent is darkened
  // instead.
  const paleInk = inkOn(main) === '#FFFFFF' ? darken(main, 0.35) : darken(accent, 0.45)
  return `
${wave ? `<path d="M${x} ${at(0.66)}Q${x + width * 0.28} ${at(0.58)} ${centre} ${at(0.655)}T${x + width} ${at(0.63)}V${at(1.1)}H${x}Z" fill="${pale}"/><path d="M${x} ${at(0.645)}Q${x + width * 0.28} ${at(0.565)} ${centre} ${at(0.64)}T${x + width} ${at(0.615)}V${at(0.635)}Q${x + width * 0.76} ${at(0.6)} ${centre} ${at(0.66)}T${x} ${at(0.67)}Z" fill="${accent}"/>` : ''}
${letterBlock(label.brand, { x: centre, y: at(0.125), size: height * 0.1, maxWidth: width * 0.84, fill: ink, maxLines: 1 })}
${letter(label.title, { x: centre, y: at(0.2), size: height * 0.052, maxWidth: width * 0.8, fill: ink, face: 'bold', opacity: 0.92 })}
<circle cx="${centre}" cy="${at(0.435)}" r="${disc / 2 + 7}" fill="${accent}"/><circle cx="${centre}" cy="${at(0.435)}" r="${disc / 2}" fill="${pale}"/>
${headAt(label.animal, centre, at(0.435), disc * 0.86, label.coat)}
${flavourMark(label.mark, x + width * 0.84, at(0.62), Math.min(width * 0.24, height * 0.16))}
${letterBlock(label.flavour, { x: centre, y: at(0.795), size: height * 0.066, maxWidth: width * 0.8, fill: wave ? paleInk : ink, face: 'black' })}
${label.size ? letter(label.size, { x: centre, y: at(0.945), size: height * 0.043, maxWidth: width * 0.7, fill: wave ? paleInk : ink, face: 'bold', opacity: 0.8 }) : ''}`
}

/**
 * Cuts the content to the path, which is why callers can paint full rectangles of 600 by 600 and
 * let waves overrun. The id has to be unique within a drawing: each pack uses `pack` once, so a
 * second clip in the same pack needs another name.
 */
const clip = (id: string, path: string, content: string) =>
  `<clipPath id="${id}"><path d="${path}"/></clipPath><g clip-path="url(#${id})">${content}</g>`

/**
 * A small heap around the given point, reaching 55 to the left and 58 to the right. Later rows lie
 * on top of earlier ones, and each piece carries a pale spot up and to the left, so that the light
 * seems to come from there.
 */
const kibble = (x: number, y: number, colour: string) =>
  [
    [0, 0, 15],
    [25, 5, 13],
    [-24, 6, 13],
    [47, 12, 11],
    [12, -13, 12],
    [-11, -11, 11],
    [-45, 12, 10],
  ]
    .map(
      ([dx = 0, dy = 0, r = 0]) =>
        `<ellipse cx="${x + dx}" cy="${y + dy}" rx="${r}" ry="${r * 0.78}" fill="${colour}"/><ellipse cx="${x + dx - r * 0.25}" cy="${y + dy - r * 0.28}" rx="${r * 0.45}" ry="${r * 0.25}" fill="#fff" opacity=".28"/>`,
    )
    .join('')

const bag = (label: PackLabel) => {
  const shape =
    'M138 62Q300 50 462 62C456 120 470 210 468 320C466 420 476 500 462 548Q300 568 138 548C124 500 134 420 132 320C130 210 144 120 138 62Z'
  const { main } = label.colours
  // The sheen is a square of 600 squeezed to the pack's width: 132 plus 600 times 0.56 ends at
  // 468, the right side of the bag. Other packs follow the same sum, so moving an outline means
  // working out both numbers again. The kibble comes after the clip and can therefore lie in front
  // of the bag and beyond its edge.
  return `${ground(450)}${clip(
    'pack',
    shape,
    `<rect width="600" height="600" fill="${main}"/>${front(label, { x: 128, y: 92, width: 344, height: 464 })}<path d="M130 50H470V88Q300 76 130 88Z" fill="${darken(main, 0.25)}"/><path d="M140 70Q300 58 460 70" stroke="#fff" stroke-opacity=".5" stroke-width="3" stroke-dasharray="9 7" fill="none"/><rect width="600" height="600" fill="url(#sheen)" transform="translate(132 0) scale(.56 1)"/><path d="M148 92Q166 190 150 300Q178 200 166 92ZM452 330Q432 440 450 546Q424 440 440 330Z" fill="#fff" opacity=".1"/>`,
  )}${kibble(446, 545, '#A9713F')}`
}

const sack = (label: PackLabel) => {
  const shape =
    'M150 96C200 84 236 104 300 92C360 82 410 104 450 94C474 180 486 260 482 360C480 440 486 500 470 550Q300 572 130 550C114 500 120 440 118 360C114 260 126 180 150 96Z'
  // The gathered neck is drawn before the body, which covers its lower edge, and the tie comes
  // last so that it runs over the join.
  return `${ground(470)}<path d="M160 100L190 40C250 58 350 58 410 40L440 100Z" fill="${darken(label.colours.main, 0.2)}"/>${clip('pack', shape, `<rect width="600" height="600" fill="${label.colours.main}"/>${front(label, { x: 118, y: 104, width: 364, height: 452 })}<rect width="600" height="600" fill="url(#sheen)" transform="translate(118 0) scale(.61 1)"/>`)}<path d="M156 98Q300 118 444 98" stroke="#E9DCC3" stroke-width="9" fill="none" stroke-linecap="round"/>`
}

/** A see-through bag: what is in it shows, the label is a band. */
const clearBag = (fill: string, strand: string) => (label: PackLabel) => {
  const shape = 'M130 90Q300 70 470 90C480 200 484 420 470 546Q300 566 130 546C116 420 120 200 130 90Z'
  // Scatters 90 strands by remainders instead of chance, so the same pack gives the same markup
  // each time. Strand 5 starts at x = 120 + 415 % 360 = 175 and y = 84 + 685 % 470 = 299. The
  // multipliers for x and y share no factor with their ranges, so no two strands begin in the same
  // column or row.
  const strands = Array.from({ length: 90 }, (_, index) => {
    const x = 120 + ((index * 83) % 360)
    const y = 84 + ((index * 137) % 470)
    return `M${x} ${y}q${((index * 29) % 70) - 35} ${((index * 17) % 46) - 23} ${((index * 41) % 120) - 60} ${((index * 23) % 60) - 20}`
  }).join('')
  // The strands are painted twice, the second time thinner, paler and shifted by 13 and 8, which
  // gives them depth. The label's rectangle then hides those behind it; it and the front use the
  // same box, so change both together. There is no wave, as the label is one flat band.
  return `${ground(450)}${clip(
    'pack',
    shape,
    `<rect width="600" height="600" fill="${fill}"/><path d="${strands}" stroke="${strand}" stroke-width="5" fill="none" stroke-linecap="round"/><path d="${strands}" stroke="#FFF7D8" stroke-opacity=".55" stroke-width="2.4" fill="none" stroke-linecap="round" transform="translate(13 8)"/><rect x="158" y="146" width="284" height="352" rx="30" fill="${label.colours.main}"/>${front(label, { x: 158, y: 146, width: 284, height: 352, wave: false })}<rect width="600" height="600" fill="url(#sheen)" transform="translate(124 0) scale(.59 1)"/>`,
  )}<path d="M126 76Q300 54 474 76V100Q300 80 126 100Z" fill="${darken(label.colours.main, 0.12)}"/>`
}

/**
 * The metal body reaches above and below the clipped label, leaving a bare rim at both ends. The
 * lid is drawn after the label to cover the body's straight top edge.
 */
const tin = (label: PackLabel) => `${ground(380)}
<path d="M140 150V520Q300 580 460 520V150Z" fill="url(#metal)"/>
${clip('pack', 'M140 172Q300 222 460 172V500Q300 558 140 500Z', `<rect width="600" height="600" fill="${label.colours.main}"/>${front(label, { x: 140, y: 190, width: 320, height: 346 })}<rect width="600" height="600" fill="url(#sheen)" transform="translate(140 0) scale(.534 1)"/>`)}
<ellipse cx="300" cy="150" rx="160" ry="42" fill="url(#metal)"/><ellipse cx="300" cy="149" rx="142" ry="34" fill="#D5DBE0"/><ellipse cx="300" cy="151" rx="116" ry="25" fill="none" stroke="#AEB7BD" stroke-width="4"/>
<path d="M282 146C282 132 330 128 352 138C362 144 350 154 330 154H296Z" fill="#EEF2F4" stroke="#98A2A9" stroke-width="4"/><ellipse cx="330" cy="143" rx="12" ry="4" fill="#A4AEB5"/>`

/**
 * Both sides bulge: with x 150 and width 300 the right edge runs from 444 at the top through about
 * 450 halfway down to 446 at the base.
 */
const pouchShape = (x: number, y: number, width: number, height: number) =>
  `M${x + 6} ${y}H${x + width - 6}Q${x + width + 6} ${y + height * 0.5} ${x + width - 4} ${y + height}Q${x + width / 2} ${y + height + 12} ${x + 4} ${y + height}Q${x - 6} ${y + height * 0.5} ${x + 6} ${y}Z`

/**
 * The front's box is a little wider than the outline, so the wave meets both edges, and it starts
 * at 104, just under the sealed strip that ends at 102.
 */
const pouch = (label: PackLabel) =>
  `${ground(380)}${clip(
    'pack',
    pouchShape(150, 70, 300, 478),
    `<rect width="600" height="600" fill="${label.colours.main}"/>${front(label, { x: 146, y: 104, width: 308, height: 446 })}<path d="M140 60H460V102H140Z" fill="${lighten(label.colours.accent, 0.2)}"/><rect width="600" height="600" fill="url(#sheen)" transform="translate(146 0) scale(.515 1)"/>`,
  )}<path d="M160 84H440" stroke="#fff" stroke-opacity=".7" stroke-width="3" stroke-dasharray="3 7"/><circle cx="300" cy="84" r="12" fill="#fff"/>`

/** A carton in three-quarter view, as multipacks, tablets and spot-ons come. */
const carton =
  (width: number, height: number, top = 46) =>
  (label: PackLabel) => {
    const { main, accent } = label.colours
    // Moves the front left to make room for the side panel, which adds 42 on the right. At width
    // 300 the front runs from 132 to 432 and the side ends at 474, so the whole carton sits nearly
    // central.
    const x = 300 - width / 2 - 18
    const y = 548 - height
    // The base line is 548 for each size, and the panels rise by `top` towards the back. The lower
    // part of the side turns to a darker accent at 0.64 of the height, close to where the wave
    // leaves the front, so the band seems to go round the corner.
    return `${ground(width + 130, 552)}
<path d="M${x} ${y}L${x + 42} ${y - top}H${x + width + 42}L${x + width} ${y}Z" fill="${lighten(main, 0.22)}"/>
<path d="M${x + width} ${y}L${x + width + 42} ${y - top}V${548 - top}L${x + width} 548Z" fill="${darken(main, 0.3)}"/>
<path d="M${x + width} ${y + height * 0.64}L${x + width + 42} ${y + height * 0.64 - top}V${548 - top}L${x + width} 548Z" fill="${darken(accent, 0.12)}"/>
${clip('pack', `M${x} ${y}H${x + width}V548H${x}Z`, `<rect width="600" height="600" fill="${main}"/>${front(label, { x, y, width, height })}<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="url(#down)" opacity=".6"/>`)}`
  }

/** Wide front: the animal on the left, the words beside it. */
const wideCarton = (label: PackLabel) => {
  // Has its own layout because the face is wider than it is tall, which front's stacked shares do
  // not suit. The ring round the animal ends at x = 264, and the flavour, centred on 394 and at
  // most 232 wide, starts no further left than 278; keep that gap when changing either.
  const { main, accent } = label.colours
  const pale = lighten(accent, 0.82)
  const ink = inkOn(main)
  return `${ground(540, 506)}
<path d="M52 190L92 150H568L528 190Z" fill="${lighten(main, 0.22)}"/><path d="M528 190L568 150V464L528 504Z" fill="${darken(main, 0.3)}"/>
${clip(
  'pack',
  'M52 190H528V504H52Z',
  `<rect width="600" height="600" fill="${main}"/><path d="M52 430Q200 392 330 432T528 410V504H52Z" fill="${pale}"/><path d="M52 420Q200 382 330 422T528 400V412Q420 400 330 434T52 432Z" fill="${accent}"/>
<circle cx="164" cy="326" r="100" fill="${accent}"/><circle cx="164" cy="326" r="92" fill="${pale}"/>${headAt(label.animal, 164, 326, 158, label.coat)}
${letterBlock(label.brand, { x: 394, y: 248, size: 48, maxWidth: 236, maxLines: 1, fill: ink })}
${letter(label.title, { x: 394, y: 282, size: 23, maxWidth: 226, fill: ink, face: 'bold' })}
${letterBlock(label.flavour, { x: 394, y: 342, size: 30, maxWidth: 232, fill: ink, face: 'black' })}
${flavourMark(label.mark, 476, 438, 72)}${letter(label.size, { x: 344, y: 480, size: 25, maxWidth: 200, fill: darken(main, 0.35), face: 'bold' })}
<rect x="52" y="190" width="476" height="314" fill="url(#down)" opacity=".5"/>`,
)}`
}

/**
 * Seen from above at a slant: first the metal sides, then the rim, then the clipped lid. The
 * flavour stays on one line and shrinks to fit, as the lid has no room for a second. The size is
 * written on the metal below the rim, and the flavour mark is not drawn.
 */
const tray = (label: PackLabel) => {
  const { main, accent } = label.colours
  const pale = lighten(accent, 0.82)
  return `${ground(500, 492)}<path d="M76 270L116 476Q300 508 484 476L524 270Z" fill="url(#metal)"/><path d="M76 270L116 476Q300 508 484 476L524 270Z" fill="url(#down)"/>
<path d="M60 262C60 170 130 128 300 128S540 170 540 262C540 300 470 316 300 316S60 300 60 262Z" fill="#E3E8EB"/>
${clip('pack', 'M76 258C76 178 140 142 300 142S524 178 524 258C524 288 460 302 300 302S76 288 76 258Z', `<rect width="600" height="600" fill="${main}"/><path d="M60 262Q200 226 300 254T540 236V330H60Z" fill="${pale}"/>${headAt(label.animal, 170, 216, 116, label.coat)}`)}
${letterBlock(label.brand, { x: 354, y: 200, size: 46, maxWidth: 230, maxLines: 1, fill: inkOn(main) })}${letter(label.title, { x: 354, y: 230, size: 22, maxWidth: 210, fill: inkOn(main), face: 'bold' })}
${letter(label.flavour, { x: 350, y: 282, size: 24, maxWidth: 250, fill: darken(main, 0.35) })}${letter(label.size, { x: 300, y: 402, size: 30, maxWidth: 200, fill: '#5B646B', face: 'bold' })}`
}

const treatBag = (label: PackLabel) => {
  const { main, accent } = label.colours
  const shape = 'M156 70H444Q456 310 462 530Q300 570 138 530Q144 310 156 70Z'
  // The size is blanked in a copy of the label, because it would fall at 96 + 400 * 0.945 = 474,
  // right where the window begins. Window and kibble follow the front inside the clip, so they
  // cover the print but stay within the bag.
  return `${ground(390)}${clip(
    'pack',
    shape,
    `<rect width="600" height="600" fill="${main}"/>${front({ ...label, size: '' }, { x: 146, y: 96, width: 308, height: 400 })}<path d="M214 474Q300 448 386 474Q396 520 372 534Q300 548 228 534Q204 520 214 474Z" fill="#FFF7EA" stroke="${accent}" stroke-width="6"/>${kibble(300, 512, '#B5713A')}<path d="M140 62H460V98H140Z" fill="${darken(main, 0.22)}"/><rect width="600" height="600" fill="url(#sheen)" transform="translate(140 0) scale(.535 1)"/>`,
  )}<circle cx="300" cy="82" r="9" fill="#fff"/>`
}

/**
 * The lid follows the body to hide its straight top edge, and its outline is painted twice: once
 * in colour, once with the sheen.
 */
const tub = (label: PackLabel) => `${ground(400)}
${clip('pack', 'M140 176H460L444 530Q300 566 156 530Z', `<rect width="600" height="600" fill="${label.colours.main}"/>${front(label, { x: 148, y: 186, width: 304, height: 356 })}<rect width="600" height="600" fill="url(#sheen)" transform="translate(140 0) scale(.535 1)"/>`)}
<path d="M126 118Q300 92 474 118V176Q300 204 126 176Z" fill="${darken(label.colours.accent, 0.1)}"/><path d="M126 118Q300 92 474 118V176Q300 204 126 176Z" fill="url(#sheen)" opacity=".8"/><ellipse cx="300" cy="117" rx="174" ry="24" fill="${lighten(label.colours.accent, 0.3)}"/>`

/**
 * The spray head or ribbed cap comes before the body, so the neck covers the head's lower end. The
 * body is a pale tint of the main colour, with the full colour only in the label's box.
 */
const bottle =
  (spray: boolean) =>
  (label: PackLabel): string => `${ground(320)}
${
  spray
    ? `<path d="M268 160V112H332V160Z" fill="#EEF1F3"/><path d="M232 60H346Q366 64 366 92L338 116H258L252 94L222 86Z" fill="${label.colours.accent}"/><path d="M258 112L236 150L252 152L276 116Z" fill="${darken(label.colours.accent, 0.2)}"/>`
    : `<path d="M252 64H348V150H252Z" fill="${label.colours.accent}"/><path d="M264 64V150M280 64V150M296 64V150M312 64V150M328 64V150" stroke="#000" stroke-opacity=".16" stroke-width="4"/>`
}
${clip('pack', 'M256 150H344Q350 178 390 200Q424 222 424 262V520Q424 552 392 552H208Q176 552 176 520V262Q176 222 210 200Q250 178 256 150Z', `<rect width="600" height="600" fill="${lighten(label.colours.main, 0.86)}"/><rect x="176" y="232" width="248" height="290" fill="${label.colours.main}"/>${front(label, { x: 176, y: 232, width: 248, height: 290 })}<rect width="600" height="600" fill="url(#sheen)" transform="translate(176 0) scale(.414 1)"/>`)}`

/**
 * The keys are the kinds that callers may ask for; PackKind and isPack both follow from them, so a
 * new pack needs only an entry here. The table has to stay below the functions it uses, since
 * clearBag, carton and bottle are called while the module loads.
 */
const packs = {
  bag,
  sack,
  hay: clearBag('#C9BD62', '#8FA244'),
  bedding: clearBag('#E9D3A6', '#CBA468'),
  tin,
  pouch,
  multipack: wideCarton,
  tray,
  treats: treatBag,
  tablets: carton(300, 400),
  spotOn: carton(290, 420),
  box: carton(340, 420),
  tub,
  bottle: bottle(false),
  spray: bottle(true),
}

export type PackKind = keyof typeof packs

/**
 * Looks at own keys only, so an inherited name such as `toString` is not taken for a pack.
 */
export const isPack = (kind: string): kind is PackKind => Object.hasOwn(packs, kind)

/**
 * Expects a kind that has passed isPack when it comes from plain text; an unknown one finds no
 * function and throws.
 */
export const drawPack = (kind: PackKind, label: PackLabel): string => canvas(packs[kind](label))
