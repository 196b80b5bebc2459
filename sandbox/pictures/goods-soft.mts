/*
 * Draws beds, toys and wearable goods as pieces of SVG text, in the same way and the same space as
 * the hard goods, which borrow the Drawing type from here. Each function paints the ground first
 * and then goes from back to front, with lighter and darker shades of the tint for form. Two
 * helpers, for seams and for straps, take path data, so a seam can follow the very line of a
 * strap. The plush, the coat and the hammock depend on the animal; the tunnel shows a cat in any
 * case. The gradient named metal has to be defined by the surrounding picture.
 */
import { standing } from './animal-bodies.mts'
import { headAt, type Animal } from './animal-heads.mts'
import { ground } from './canvas.mts'
import { darken, lighten } from './colour.mts'

/** Beds, toys and things to wear. Each takes its colour and the animal it is for. */
export type Drawing = (tint: string, animal: Animal) => string

/**
 * Takes path data, and one string may hold several separate lines. The half-transparent white lets
 * the fabric show through, so the seam suits any tint. Call it after the fabric has been painted,
 * or the seam is hidden.
 */
const stitches = (path: string) =>
  `<path d="${path}" fill="none" stroke="#fff" stroke-opacity=".55" stroke-width="3.4" stroke-dasharray="10 8"/>`

/**
 * The hollow is a dark ellipse with a light cushion set 18 units lower. At the top 32 units of
 * shadow stay visible, from y 240 to 272, while at the bottom the cushion reaches past the dark
 * edge, which makes it look sunken. The 26 tufts stand around an ellipse of 206 by 104; tuft 13 is
 * half-way round, at 94, 334. The extra 0.3 in the angle makes them all lean the same way.
 */
const donutBed: Drawing = (tint) => `${ground(560, 470)}
<path d="M34 350C34 240 150 190 300 190S566 240 566 350S450 478 300 478S34 460 34 350Z" fill="${tint}"/>
<path d="M34 350C34 460 150 478 300 478S566 460 566 350C560 400 450 440 300 440S40 400 34 350Z" fill="${darken(tint, 0.16)}"/>
<ellipse cx="300" cy="326" rx="188" ry="86" fill="${darken(tint, 0.3)}"/><ellipse cx="300" cy="344" rx="176" ry="72" fill="${lighten(tint, 0.72)}"/>
<path d="M76 300Q150 214 300 210T524 300" stroke="${lighten(tint, 0.45)}" stroke-width="22" fill="none" stroke-linecap="round" opacity=".6"/>
${Array.from({ length: 26 }, (_, index) => {
  const angle = (index / 26) * Math.PI * 2
  return `<path d="M${300 + Math.cos(angle) * 206} ${334 + Math.sin(angle) * 104}q${Math.cos(angle) * 26} ${Math.sin(angle) * 10} ${Math.cos(angle + 0.3) * 36} ${Math.sin(angle + 0.3) * 22}" stroke="${darken(tint, 0.14)}" stroke-width="4" fill="none" stroke-linecap="round" opacity=".5"/>`
}).join('')}`

/**
 * The back comes first, then the cushion, the arms over the sides of both, and the front edge over
 * the feet of the arms. The seams are drawn once the front and the arms are in place, because they
 * run over both. A strip of black at 10% closes the lower edge and gives a shadow that works with
 * each tint.
 */
const sofaBed: Drawing = (tint) => `${ground(560, 500)}
<path d="M60 250Q60 170 130 168H470Q540 170 540 250V420H60Z" fill="${darken(tint, 0.14)}"/><path d="M96 250Q100 208 150 208H450Q500 208 504 250V400H96Z" fill="${darken(tint, 0.32)}"/>
<path d="M92 330Q300 296 508 330V440H92Z" fill="${lighten(tint, 0.74)}"/><path d="M120 350Q300 320 480 350" stroke="${tint}" stroke-opacity=".3" stroke-width="5" fill="none"/>
<path d="M36 276C36 236 106 236 106 276V470Q106 498 72 498Q36 498 36 470ZM494 276C494 236 564 236 564 276V470Q564 498 528 498Q494 498 494 470Z" fill="${tint}"/>
<path d="M92 404Q300 380 508 404V498H92Z" fill="${tint}"/>${stitches('M110 420Q300 396 490 420M52 280V478M548 280V478')}
<path d="M92 470Q300 452 508 470V498H92Z" fill="#000" opacity=".1"/>`

/**
 * The folds are painted from the bottom up, each 72 units higher and 8 narrower on both sides, so
 * every layer covers the top of the one below. Fold 0 starts at 80, 430 and fold 2 at 96, 286. The
 * middle one is lighter to set the layers apart. The paw prints at y 322 are placed on the top
 * fold and would not move along if the spacing changed.
 */
const blanket: Drawing = (tint) => `${ground(480, 492)}
${[0, 1, 2].map((fold) => `<path d="M${80 + fold * 8} ${430 - fold * 72}Q300 ${400 - fold * 72} ${520 - fold * 8} ${430 - fold * 72}Q548 ${462 - fold * 72} ${520 - fold * 8} ${494 - fold * 72}Q300 ${514 - fold * 72} ${80 + fold * 8} ${494 - fold * 72}Q52 ${462 - fold * 72} ${80 + fold * 8} ${430 - fold * 72}Z" fill="${fold === 1 ? lighten(tint, 0.3) : tint}" stroke="${darken(tint, 0.14)}" stroke-width="3"/>`).join('')}
${[180, 260, 340, 420].map((x) => `<g fill="${lighten(tint, 0.75)}"><ellipse cx="${x}" cy="322" rx="10" ry="8"/><circle cx="${x - 12}" cy="308" r="5"/><circle cx="${x}" cy="303" r="5"/><circle cx="${x + 12}" cy="308" r="5"/></g>`).join('')}`

/**
 * Arms and legs come first, a little darker, so that the body covers the places where they join.
 * The head goes on last and overlaps the body. The tint colours the toy's body, and the animal is
 * passed on only to the head.
 */
const plush: Drawing = (tint, animal) => `${ground(330, 552)}
<path d="M214 300C150 320 120 380 140 402C170 410 206 372 226 350ZM386 300C450 320 480 380 460 402C430 410 394 372 374 350Z" fill="${darken(tint, 0.1)}"/>
<path d="M228 470C190 500 180 540 214 552C254 556 284 530 290 500ZM372 470C410 500 420 540 386 552C346 556 316 530 310 500Z" fill="${darken(tint, 0.1)}"/>
<path d="M300 270C380 270 410 350 400 430C394 500 350 526 300 526S206 500 200 430C190 350 220 270 300 270Z" fill="${tint}"/><ellipse cx="300" cy="420" rx="62" ry="78" fill="${lighten(tint, 0.62)}"/>${stitches('M300 344V498')}
${headAt(animal, 300, 186, 290)}`

/**
 * The shadow is a crescent whose outer edge uses the same radius of 186 as the ball. If the ball
 * changes size, the arcs and their end points have to change too, or the shadow leaves the
 * outline. It is black at low opacity, so it darkens the white stripes as well as the tint.
 */
const ball: Drawing = (tint) => `${ground(340, 520)}
<circle cx="300" cy="330" r="186" fill="${tint}"/><path d="M150 222Q260 330 150 440M450 222Q340 330 450 440" stroke="#fff" stroke-width="20" fill="none" stroke-linecap="round"/>
<path d="M300 516A186 186 0 0 0 486 330A186 186 0 0 0 430 196Q470 440 220 498A186 186 0 0 0 300 516Z" fill="#000" opacity=".14"/><ellipse cx="232" cy="216" rx="62" ry="34" fill="#fff" opacity=".45" transform="rotate(-32 232 216)"/>`

/**
 * The twist is made by drawing one path twice at the same width, first solid and then as light
 * dashes of 20 with gaps of 26. The path is repeated by hand, so both copies have to be kept
 * alike.
 */
const rope: Drawing = (tint) => {
  // A knot is drawn around 0, 0 with its loose ends to the right, then turned and moved into
  // place. Turns of 148 and -34 degrees point the ends down to the left and up to the right, away
  // from the rope.
  const knot = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M30 -22L96 -46M32 -8L108 -14M32 8L108 18M30 22L94 48" stroke="${lighten(tint, 0.55)}" stroke-width="13" stroke-linecap="round"/><path d="M30 -14L100 -28M32 12L102 34" stroke="${tint}" stroke-width="11" stroke-linecap="round"/><ellipse rx="50" ry="46" fill="${tint}"/><path d="M-34 -26Q6 -4 28 34M-10 -42Q22 -20 44 12" stroke="${lighten(tint, 0.6)}" stroke-width="13" fill="none" stroke-linecap="round"/></g>`
  // The knots come after the rope because they hide its round ends.
  return `${ground(500, 500)}<path d="M170 420C230 330 370 350 430 236" stroke="${tint}" stroke-width="54" fill="none" stroke-linecap="round"/><path d="M170 420C230 330 370 350 430 236" stroke="${lighten(tint, 0.6)}" stroke-width="54" fill="none" stroke-dasharray="20 26"/><path d="M176 442C236 352 382 372 448 250" stroke="#000" stroke-opacity=".14" stroke-width="14" fill="none"/>${knot(152, 444, 148)}${knot(444, 214, -34)}`
}

/**
 * Everything but the ground is inside the group that is turned by 16 degrees, so the shape can be
 * edited as if it lay flat. Shadow and dents are transparent black and need no shades of their
 * own.
 */
const bone: Drawing = (tint) => `${ground(500, 470)}
<g transform="rotate(-16 300 330)"><path d="M150 290C110 230 30 270 62 330C30 392 110 430 150 372Q300 346 450 372C490 430 570 392 538 330C570 270 490 230 450 290Q300 314 150 290Z" fill="${tint}"/><path d="M150 372Q300 346 450 372C490 430 570 392 538 330C540 380 480 392 450 350Q300 330 150 350C120 392 60 380 62 330C30 392 110 430 150 372Z" fill="#000" opacity=".14"/><path d="M96 282Q120 262 144 300Q300 324 440 302" stroke="#fff" stroke-opacity=".5" stroke-width="13" fill="none" stroke-linecap="round"/>${[220, 260, 300, 340, 380].map((x) => `<circle cx="${x}" cy="334" r="8" fill="#000" opacity=".14"/>`).join('')}</g>`

/**
 * The grip lies on the lower end of the stick and has to keep to its slope: at y 440 the stick
 * passes x 163.5, and the grip ends at 164. The string and all three feathers meet at 430, 320,
 * and the bead is painted last to hide that joint.
 */
const wand: Drawing = (tint) => `${ground(360, 540)}
<path d="M120 530L330 96" stroke="#B98652" stroke-width="17" stroke-linecap="round"/><path d="M120 530L164 440" stroke="${tint}" stroke-width="25" stroke-linecap="round"/><path d="M330 96C470 110 400 230 430 320" stroke="#7B7B7B" stroke-width="5" fill="none"/>
<path d="M430 320C380 380 360 440 380 500C420 470 440 420 430 320ZM430 320C440 400 460 450 500 476C510 420 490 360 430 320ZM430 320C410 400 420 470 446 520C470 460 466 390 430 320Z" fill="${tint}"/><path d="M430 326C404 390 392 430 386 486M432 326C446 400 446 450 446 506M434 326C460 380 484 420 494 464" stroke="#fff" stroke-opacity=".6" stroke-width="4" fill="none"/><circle cx="430" cy="322" r="17" fill="#F3B43F"/>`

/**
 * Each row gives the position, the colour and the turn in degrees. The mouse itself is drawn
 * around 0, 0 with its nose to the left, so a row can move it without touching the shape. The
 * third one stays grey whatever the tint. Rows are painted in order, which puts a later mouse in
 * front where two overlap.
 */
const mice: Drawing = (tint) =>
  `${ground(470, 450)}${[
    [190, 380, tint, -8],
    [400, 380, lighten(tint, 0.5), 10],
    [296, 258, '#9AA0A6', 2],
  ]
    .map(
      ([x, y, colour, turn]) =>
        `<g transform="translate(${x} ${y}) rotate(${turn})"><path d="M84 20C130 40 130 -20 164 -6" stroke="#E79A92" stroke-width="8" fill="none" stroke-linecap="round"/><path d="M-108 20C-70 -40 -20 -56 30 -46C80 -34 96 4 92 34H-88C-100 34 -110 30 -108 20Z" fill="${colour}"/><path d="M-108 20C-40 40 40 40 92 20V34H-88C-100 34 -110 30 -108 20Z" fill="#000" opacity=".14"/><circle cx="-22" cy="-38" r="22" fill="${colour}"/><circle cx="-22" cy="-38" r="13" fill="#E79A92"/><circle cx="-70" cy="-2" r="6" fill="#2B2523"/><circle cx="-107" cy="18" r="7" fill="#E79A92"/></g>`,
    )
    .join('')}`

/**
 * The rings are curves that bulge to the right like the far end of the tube. The opening follows
 * them and is made of a light rim and a smaller dark ellipse, and the cat is painted on the dark
 * part so that it looks out of the tunnel.
 */
const tunnel: Drawing = (tint) => `${ground(540, 470)}
<path d="M150 180H470C530 180 552 250 552 324S530 466 470 466H150Z" fill="${tint}"/>${[210, 276, 342, 408, 470].map((x) => `<path d="M${x} 180C${x + 52} 190 ${x + 60} 456 ${x} 466" stroke="${darken(tint, 0.22)}" stroke-width="9" fill="none"/>`).join('')}
<path d="M150 180H470C500 180 520 200 534 230H150Z" fill="#fff" opacity=".22"/><ellipse cx="150" cy="323" rx="92" ry="143" fill="${lighten(tint, 0.3)}"/><ellipse cx="152" cy="323" rx="76" ry="124" fill="#37302E"/>${headAt('cat', 156, 350, 150, 0)}`

/**
 * Draws the same line twice, the darker one 4 units wider, which leaves an edge of 2 on each side:
 * a width of 25 gets an outline of 29. The dark line has to come first or it would hide the strap.
 */
const band = (tint: string, path: string, width: number) =>
  `<path d="${path}" stroke="${darken(tint, 0.24)}" stroke-width="${width + 4}" fill="none" stroke-linecap="round" stroke-linejoin="round"/><path d="${path}" stroke="${tint}" stroke-width="${width}" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`

/**
 * The long part of the strap is kept in a constant because the strap and its seam have to follow
 * the same line. The hand loop is a separate strap that starts from the same point, 210, 150, and
 * is painted first so that the long part covers the joint. The metal clip begins at 500, 470,
 * where the path ends, and has to move with it.
 */
const lead: Drawing = (tint) => {
  const path = 'M210 150C120 200 110 400 300 430S520 330 400 280S210 330 280 450S460 530 500 470'
  return `${ground(470, 540)}${band(tint, 'M210 150C100 60 320 30 270 140C256 170 230 170 210 150', 25)}${band(tint, path, 25)}${stitches(path)}<path d="M500 470L528 420" stroke="url(#metal)" stroke-width="19" stroke-linecap="round"/><path d="M520 424C500 384 552 350 566 392C572 420 548 432 530 426" stroke="#A6B0B7" stroke-width="12" fill="none" stroke-linecap="round"/>`
}

/**
 * The ring is closed by two strokes: a full ellipse in a dark shade for the inside at the back,
 * then only the lower half in the tint and 60 wide instead of 52. Both meet at x 94 and 506. The
 * two seams run inside and outside the middle of the front half, and the buckle and the tag are
 * laid over them.
 */
const collar: Drawing = (tint) => `${ground(440, 470)}
<ellipse cx="300" cy="300" rx="206" ry="120" fill="none" stroke="${darken(tint, 0.34)}" stroke-width="52"/><path d="M94 300C94 386 186 436 300 436S506 386 506 300" fill="none" stroke="${tint}" stroke-width="60"/>${stitches('M72 306C76 400 180 460 300 460S524 400 528 306M120 306C130 370 206 410 300 410S470 370 480 306')}
<rect x="250" y="396" width="100" height="76" rx="15" fill="#3C3C40"/><rect x="268" y="410" width="64" height="48" rx="8" fill="#5C5C62"/><circle cx="424" cy="458" r="21" fill="none" stroke="#B6C0C6" stroke-width="9"/><circle cx="432" cy="506" r="33" fill="#F3C14B"/><path d="M420 498l8-12 8 12ZM416 510Q432 498 448 510T432 524T416 510Z" fill="#A87418"/>`

/**
 * The neck loop comes before the chest panel, which covers its lower edge. The side straps end at
 * 130, 480 and 470, 480, and the dark buckles are centred on those ends to within a unit, so
 * moving a strap means moving its buckle.
 */
const harness: Drawing = (tint) => `${ground(400, 540)}
<path d="M190 130C220 90 380 90 410 130C440 190 400 240 372 270H228C200 240 160 190 190 130Z" fill="none" stroke="${tint}" stroke-width="46" stroke-linejoin="round"/>
<path d="M220 236H380C400 330 400 420 352 490H248C200 420 200 330 220 236Z" fill="${tint}"/><path d="M240 262H360C372 340 372 406 336 462H264C228 406 228 340 240 262Z" fill="${darken(tint, 0.18)}"/>
${band(tint, 'M230 380C150 380 110 420 130 480M370 380C450 380 490 420 470 480', 32)}${stitches('M236 252H364M250 476H350M198 140C230 108 370 108 402 140')}
<path d="M262 340H338" stroke="#E9EEF1" stroke-width="13" stroke-linecap="round"/><circle cx="300" cy="246" r="23" fill="none" stroke="#B6C0C6" stroke-width="10"/><rect x="106" y="462" width="50" height="36" rx="8" fill="#3C3C40"/><rect x="444" y="462" width="50" height="36" rx="8" fill="#3C3C40"/>`

/** Worn, as a coat alone is hard to make out. */
const coat: Drawing = (tint, animal) => {
  // The coat is drawn in its own space, 400 units high with its middle at x 150. The factor of
  // 1.25 brings it to the 500 that is also passed on for the standing animal.
  const scale = 500 / 400
  // The shift lines the coat up with the animal: its middle, 150, lands at 112.5 + 187.5 = 300,
  // and 400 units below its top lands at 52 + 500 = 552, the same y that the animal gets. The head
  // is drawn once more at the end of the group, over the collar, because the coat would otherwise
  // cover part of it. It is inside the scaled group, so its point 150, 122 ends up at 300, 204.5.
  return `${ground(330, 552)}${standing(animal, 300, 552, 500)}<g transform="translate(${300 - 150 * scale} 52) scale(${scale})">
<path d="M150 190C212 196 240 268 240 338Q196 356 150 342Q104 356 60 338C60 268 88 196 150 190Z" fill="${tint}"/>
<path d="M60 338C60 324 61 310 64 296Q108 316 150 302Q192 316 236 296C239 310 240 324 240 338Q196 356 150 342Q104 356 60 338Z" fill="${darken(tint, 0.18)}"/>
<path d="M150 222V340" stroke="${darken(tint, 0.3)}" stroke-width="5"/><path d="M66 286Q108 304 150 291Q192 304 234 286" stroke="#fff" stroke-opacity=".85" stroke-width="6" fill="none"/>
<path d="M92 214Q150 258 208 214L214 232Q150 282 86 232Z" fill="${lighten(tint, 0.62)}"/><circle cx="162" cy="278" r="4.500" fill="#fff"/><circle cx="162" cy="320" r="4.500" fill="#fff"/>
${headAt(animal, 150, 122, 208)}</g>`
}

/**
 * The cloth is painted in two layers with the animal between them: the back layer first, then the
 * head, then the front layer over its lower part. The cage wires come before all of it, and the
 * seam lies on the front layer, so it has to follow that layer's upper edge. The short lines that
 * hold the hammock up start at its corners, 96, 240 and 504, 240.
 */
const hammock: Drawing = (tint, animal) => `${ground(440, 520)}
<path d="M80 110V500M520 110V500M80 130H520" stroke="#A8B1B8" stroke-width="11" stroke-linecap="round"/>${[150, 220, 290, 360, 430].map((x) => `<path d="M${x} 130V500" stroke="#C8D0D5" stroke-width="6"/>`).join('')}
<path d="M96 240Q300 480 504 240L470 236Q300 320 130 236Z" fill="${tint}"/><path d="M96 240Q300 480 504 240Q300 430 96 240Z" fill="#000" opacity=".14"/>${headAt(animal, 300, 296, 170)}<path d="M130 262Q300 440 470 262Q460 330 300 392Q140 330 130 262Z" fill="${tint}"/>${stitches('M136 276Q300 420 464 276')}<path d="M96 240L80 190M504 240L520 190" stroke="#7D878E" stroke-width="7"/>`

/**
 * The only way to reach these drawings from elsewhere, as the functions are not exported. The
 * exact names are kept as keys while each value is checked to be a Drawing, so a function that
 * returns anything but text fails at compile time.
 */
export const softGoods = {
  donutBed,
  sofaBed,
  blanket,
  plush,
  ball,
  rope,
  bone,
  wand,
  mice,
  tunnel,
  lead,
  collar,
  harness,
  coat,
  hammock,
} satisfies Record<string, Drawing>
