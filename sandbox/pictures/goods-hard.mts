/*
 * Draws cages, bowls, tanks, tools and other hard goods as pieces of SVG text, in a space centred
 * on x 300. Each function starts with the ground and then paints from back to front, so the order
 * of the shapes in a string decides what hides what. Shades are derived from the tint, while wood,
 * metal and water keep fixed colours. Only the cage, the carrier and the crate show the animal
 * passed in; the others ignore it or draw a fixed one. The gradients named sheen and down are only
 * referred to here, so the surrounding picture has to define them.
 */
import { headAt } from './animal-heads.mts'
import { ground } from './canvas.mts'
import { darken, lighten } from './colour.mts'
import type { Drawing } from './goods-soft.mts'

/**
 * Returns path data and not an element, so callers can append cross wires to the same path. Both
 * edges get a bar if the step divides the width: 468 by 26 gives 19 bars, from x 66 to 534.
 * Otherwise the last bar stops short of the right edge.
 */
const bars = (x: number, y: number, width: number, height: number, step = 30) =>
  Array.from(
    { length: Math.floor(width / step) + 1 },
    (_, index) => `M${x + index * step} ${y}v${height}`,
  ).join('')

/**
 * The body is painted twice with the same outline, first in the tint and then with the sheen over
 * it, so both paths have to change together. A light ellipse and a smaller dark one form the rim
 * and the hollow, and the food covers most of that hollow. The remainders of the index lift the
 * pieces unevenly: the upper row runs 284, 276, 268 and starts again, the lower one alternates
 * between 306 and 300.
 */
const bowl: Drawing = (tint) => `${ground(470, 462)}
<path d="M100 290L64 446Q300 486 536 446L500 290Z" fill="${tint}"/><path d="M100 290L64 446Q300 486 536 446L500 290Z" fill="url(#sheen)" opacity=".7"/><ellipse cx="300" cy="290" rx="200" ry="56" fill="${lighten(tint, 0.4)}"/><ellipse cx="300" cy="294" rx="178" ry="44" fill="${darken(tint, 0.3)}"/>
<path d="M134 300Q170 248 240 256Q300 232 370 256Q440 250 466 300Q400 336 300 336T134 300Z" fill="#AE7440"/>${[170, 210, 250, 290, 330, 370, 410].map((x, index) => `<ellipse cx="${x}" cy="${284 - (index % 3) * 8}" rx="19" ry="13" fill="#C58B52"/><ellipse cx="${x + 14}" cy="${306 - (index % 2) * 6}" rx="18" ry="12" fill="#98612F"/>`).join('')}
<g fill="#fff" opacity=".92"><ellipse cx="300" cy="408" rx="25" ry="20"/><ellipse cx="268" cy="378" rx="10" ry="13"/><ellipse cx="289" cy="364" rx="10" ry="14"/><ellipse cx="311" cy="364" rx="10" ry="14"/><ellipse cx="332" cy="378" rx="10" ry="13"/></g>`

/**
 * The body stays pale, and the tint shows in the rim, the spout and the drop on the front. The
 * jets come before the spout, which hides their straight lower parts, so the water seems to leave
 * at its top, near y 236.
 */
const fountain: Drawing = (tint) => `${ground(400, 530)}
<path d="M120 330H480L456 510Q300 546 144 510Z" fill="#F4F6F7"/><path d="M120 330H480L456 510Q300 546 144 510Z" fill="url(#sheen)" opacity=".6"/><ellipse cx="300" cy="330" rx="180" ry="52" fill="${tint}"/><ellipse cx="300" cy="332" rx="158" ry="40" fill="#BFE6F5"/><path d="M286 330V230C286 180 250 170 232 220C220 262 214 290 212 326M314 330V230C314 180 350 170 368 220C380 262 386 290 388 326" stroke="#7CC7E6" stroke-width="17" fill="none" stroke-linecap="round"/><path d="M270 330H330L320 236H280Z" fill="${lighten(tint, 0.4)}"/><path d="M180 340Q210 350 240 340M360 344Q390 354 420 342" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round"/><path d="M278 440C278 424 300 410 300 396C300 410 322 424 322 440A22 22 0 0 1 278 440Z" fill="${tint}"/>`

/**
 * The animal and the running wheel stand between the pale back wall and the bars, which is what
 * puts them inside. The bars end at y 410 and the tray starts at 400, so it covers their lower
 * ends. The spokes set their own thin stroke because the group's width of 13 is meant for the rim
 * of the wheel.
 */
const cage: Drawing = (tint, animal) => `${ground(540, 520)}
<path d="M60 200Q60 90 170 90H430Q540 90 540 200V410H60Z" fill="${lighten(tint, 0.9)}"/><path d="M100 250H260V268H100ZM360 190H500V208H360Z" fill="#D8AE74"/>${headAt(animal, 214, 350, 170)}
<g fill="none" stroke="#D9A05B" stroke-width="13"><circle cx="430" cy="318" r="70"/><path d="M430 248V388M360 318H500M381 269L479 367M479 269L381 367" stroke-width="4"/></g>
<path d="${bars(66, 104, 468, 306, 26)}" stroke="#9CA6AD" stroke-width="5" opacity=".85"/><path d="M60 410V200Q60 90 170 90H430Q540 90 540 200V410M60 200H540M60 300H540" stroke="#87919A" stroke-width="8" fill="none"/>
<path d="M40 400H560L536 510Q300 532 64 510Z" fill="${tint}"/><path d="M40 400H560L556 420H44Z" fill="#fff" opacity=".35"/><rect x="256" y="62" width="88" height="30" rx="14" fill="${tint}"/>`

/**
 * The birds are budgies whatever animal is asked for; a function may leave out the second
 * parameter and still count as a Drawing. They come after the perch and before the wires. The
 * wires run down to y 480, ten units into the base, which is painted over their ends.
 */
const birdcage: Drawing = (tint) => `${ground(380, 552)}
<path d="M130 250C130 130 210 80 300 80S470 130 470 250V480H130Z" fill="${lighten(tint, 0.9)}"/><path d="M190 380H410" stroke="#B98652" stroke-width="13" stroke-linecap="round"/>${headAt('budgie', 260, 300, 150)}${headAt('budgie', 360, 312, 130, 1)}
<path d="M300 80C220 100 176 180 176 480M300 80C260 120 236 200 236 480M300 80V480M300 80C340 120 364 200 364 480M300 80C380 100 424 180 424 480M130 480V250C130 130 210 80 300 80S470 130 470 250V480M130 250H470M130 400H470" stroke="#8A949C" stroke-width="6" fill="none"/><circle cx="300" cy="54" r="23" fill="none" stroke="${tint}" stroke-width="11"/><path d="M110 470H490L470 536Q300 560 130 536Z" fill="${tint}"/><path d="M110 470H490L486 488H114Z" fill="#fff" opacity=".3"/>`

/**
 * The upright wires come from the helper, 11 of them from x 96 to 286, and the level ones are
 * added to the same path. Straight strokes enclose no area, so that path needs no fill setting.
 * The window frame is drawn again without a fill to cover the wire ends, and the roof comes after
 * the walls to overlap their top edge. Its lines are faint black, which darkens any tint.
 */
const hutch: Drawing = (tint) => `${ground(540, 530)}
<path d="M80 500V530M520 500V530" stroke="#8B6240" stroke-width="23"/><rect x="66" y="190" width="468" height="316" fill="#D9A66B"/><path d="M66 230H534M66 270H534M66 310H534M66 350H534M66 390H534M66 430H534M66 470H534" stroke="#B98247" stroke-width="3"/>
<rect x="90" y="222" width="200" height="252" fill="#4A3A30"/>${headAt('rabbit', 190, 376, 176)}<path d="${bars(96, 222, 190, 252, 19)}M90 250h200M90 280h200M90 310h200M90 340h200M90 370h200M90 400h200M90 430h200M90 456h200" stroke="#D5DADD" stroke-opacity=".65" stroke-width="2.4"/><rect x="90" y="222" width="200" height="252" fill="none" stroke="#A8743E" stroke-width="15"/>
<rect x="322" y="222" width="188" height="252" fill="#E8BC84" stroke="#A8743E" stroke-width="13"/><path d="M380 474V384C380 330 452 330 452 384V474Z" fill="#4A3A30"/><path d="M30 200L70 100H530L570 200Z" fill="${darken(tint, 0.1)}"/><path d="M40 176H560M52 148H548M62 122H538" stroke="#000" stroke-opacity=".16" stroke-width="4"/>`

/**
 * The tint colours only the lid and the base; the water stays blue. A pale strip from y 150 to 190
 * is left as air above the water, though the lid hides its upper part down to 166. Sand and plants
 * come before the fish, and the bubbles and the slanted reflection come after, so they lie in
 * front.
 */
const aquarium: Drawing = (tint) => `${ground(560, 500)}
<rect x="50" y="150" width="500" height="330" rx="11" fill="#BFE7F3"/><rect x="50" y="190" width="500" height="290" fill="#6CC3DE"/><rect x="50" y="190" width="500" height="290" fill="url(#down)"/>
<path d="M50 440Q130 410 220 432T400 424T550 436V480H50Z" fill="#E2C48E"/><path d="M130 440C100 380 150 350 124 280M150 440C170 390 140 360 166 310M470 436C440 380 490 340 462 270M492 436C520 390 480 360 510 320" stroke="#3E9B57" stroke-width="13" fill="none" stroke-linecap="round"/><path d="M230 436C240 380 330 370 350 436Z" fill="#8D8F98"/><path d="M266 436C268 412 304 412 306 436Z" fill="#4C4E57"/>
${headAt('tropicalFish', 240, 290, 100)}${headAt('fish', 390, 250, 88)}${headAt('tropicalFish', 380, 360, 76, 1)}
<g fill="#fff" opacity=".7"><circle cx="330" cy="330" r="7"/><circle cx="342" cy="300" r="5"/><circle cx="326" cy="270" r="6"/><circle cx="338" cy="236" r="4"/></g><path d="M80 180L150 180L90 400H70Z" fill="#fff" opacity=".2"/><rect x="40" y="120" width="520" height="46" rx="11" fill="${darken(tint, 0.15)}"/><rect x="40" y="472" width="520" height="25" rx="8" fill="${darken(tint, 0.15)}"/>`

/**
 * The frame is a fixed wood colour put through the same helper as the tints: 5% darker turns
 * #C08D56 into #b68652. Only the strip along the top takes the tint. The faint white pane covers
 * just the left half up to the divider at x 300, and it comes after the gecko so that the animal
 * appears behind glass.
 */
const vivarium: Drawing = (tint) => `${ground(560, 500)}
<rect x="40" y="140" width="520" height="350" rx="8" fill="${darken('#C08D56', 0.05)}"/><rect x="66" y="176" width="468" height="272" fill="#F6E3BE"/><path d="M66 400Q200 370 320 396T534 384V448H66Z" fill="#D7A760"/><circle cx="446" cy="190" r="90" fill="#FFD76A" opacity=".45"/><path d="M416 176H476L466 212H426Z" fill="#4C4E57"/><path d="M120 400C110 340 160 300 150 240M120 400C140 360 90 340 96 300" stroke="#5C9C4B" stroke-width="11" fill="none" stroke-linecap="round"/><path d="M330 402C340 350 470 350 480 402Z" fill="#8E7F72"/>${headAt('gecko', 270, 372, 110)}<path d="M66 176H300V448H66Z" fill="#fff" opacity=".14"/><path d="M300 176V448" stroke="#fff" stroke-opacity=".7" stroke-width="5"/><rect x="40" y="140" width="520" height="25" fill="${tint}"/>`

/**
 * The cat sits in its perch because the perch is painted in two pieces, one before the head and
 * one after it that hides the chin. The base comes last and covers the feet of both posts, which
 * end at y 526 and 530.
 */
const scratcher: Drawing = (tint) => {
  // The cord is a row of shallow curves 11 units apart. A post of 350 gets 31 of them, the last at
  // 336 below its top; rounding the count down keeps the last curve on the post at any height. The
  // sheen goes over the cord to make the post look round.
  const post = (x: number, y: number, height: number) =>
    `<rect x="${x}" y="${y}" width="48" height="${height}" fill="#D9B27C"/>${Array.from({ length: Math.floor(height / 11) }, (_, index) => `<path d="M${x} ${y + 6 + index * 11}q24 7 48 0" stroke="#B58A52" stroke-width="3.4" fill="none"/>`).join('')}<rect x="${x}" y="${y}" width="48" height="${height}" fill="url(#sheen)" opacity=".5"/>`
  return `${ground(460, 552)}${post(170, 176, 350)}${post(380, 340, 190)}<path d="M110 160Q194 200 280 160L266 196Q194 226 124 196Z" fill="${tint}"/>${headAt('cat', 196, 112, 130, 1)}<path d="M106 158Q194 204 284 158Q286 200 194 208Q104 200 106 158Z" fill="${tint}"/>
<rect x="300" y="310" width="214" height="34" rx="15" fill="${lighten(tint, 0.3)}"/><path d="M474 344V400" stroke="#888" stroke-width="3"/><circle cx="474" cy="414" r="17" fill="#E9604F"/><path d="M70 516H530V540Q300 560 70 540Z" fill="${darken(tint, 0.14)}"/><rect x="70" y="506" width="460" height="23" rx="10" fill="${tint}"/>`
}

/**
 * The cat looks out of the dark opening: a strip of litter from y 330 covers the lower part of its
 * head, and the tray from y 350 covers the lower part of the strip. Moving the head or the strip
 * alone would break the impression of depth.
 */
const litterTray: Drawing = (tint) => `${ground(520, 500)}
<path d="M90 250Q100 110 300 110T510 250V360H90Z" fill="${lighten(tint, 0.5)}"/><path d="M180 360V270Q180 180 300 180T420 270V360Z" fill="#3C3836"/>${headAt('cat', 300, 300, 150, 2)}<path d="M178 330H422V370H178Z" fill="#D9D3C6"/><path d="M66 350H534L506 486Q300 510 94 486Z" fill="${tint}"/><path d="M66 350H534L530 370H70Z" fill="#fff" opacity=".35"/><path d="M240 112Q300 60 360 112" stroke="${tint}" stroke-width="17" fill="none" stroke-linecap="round"/>`

/**
 * The handle comes first so that the shell hides its ends. The animal is painted on the dark
 * opening, then the bars, and at the end the door frame once more without a fill. The bars run
 * from x 196 to 406, inside an opening from 180 to 420. The clips are placed by their middle,
 * hence the 6 taken off a width of 13.
 */
const carrier: Drawing = (tint, animal) => `${ground(520, 520)}
<path d="M200 130Q300 60 400 130" stroke="${darken(tint, 0.3)}" stroke-width="23" fill="none"/><path d="M70 220Q76 126 180 126H420Q524 126 530 220V320H70Z" fill="${lighten(tint, 0.45)}"/><path d="M70 320H530V440Q530 510 460 510H140Q70 510 70 440Z" fill="${tint}"/>
<rect x="180" y="190" width="240" height="266" rx="28" fill="#3C3836"/>${headAt(animal, 300, 340, 190)}<path d="${bars(196, 196, 210, 256, 30)}M184 260H416M184 330H416M184 400H416" stroke="#DDE3E7" stroke-width="7" stroke-linecap="round"/><rect x="180" y="190" width="240" height="266" rx="28" fill="none" stroke="#DDE3E7" stroke-width="10"/>${[110, 140, 460, 490].map((x) => `<rect x="${x - 6}" y="226" width="13" height="60" rx="6" fill="${darken(tint, 0.2)}"/>`).join('')}<path d="M70 316H530" stroke="#000" stroke-opacity=".2" stroke-width="7"/>`

/**
 * The brush is drawn upright and the whole group is then turned by 32 degrees around 300, 320,
 * while the ground stays level outside the group. The 40 bristles form 8 columns and 5 rows: index
 * 39 lands at 390, 260 and ends at 394, 273, still on the pad, which reaches to 410, 282.
 */
const brush: Drawing = (tint) => `${ground(420, 500)}
<g transform="rotate(-32 300 320)"><rect x="264" y="290" width="72" height="250" rx="34" fill="${tint}"/><rect x="282" y="330" width="36" height="170" rx="18" fill="#2F2F33" opacity=".5"/><rect x="170" y="120" width="260" height="182" rx="50" fill="${tint}"/><rect x="190" y="140" width="220" height="142" rx="34" fill="${lighten(tint, 0.75)}"/>${Array.from({ length: 40 }, (_, index) => `<path d="M${208 + (index % 8) * 26} ${160 + Math.floor(index / 8) * 25}l4 13" stroke="#7C868D" stroke-width="4.6" stroke-linecap="round"/>`).join('')}</g>`

/**
 * The seeds look scattered but come from remainders, so the picture is the same at each run. Seed
 * 5 lies at 293, 273, turned by 55 degrees. The centres keep to x 236 to 363, so with a radius of
 * 9 they stay within the tube from 226 to 374. The position is written twice because each seed has
 * to turn around its own centre; change both together. The sheen follows the seeds, which puts
 * them behind the plastic.
 */
const feeder: Drawing = (tint) => `${ground(260, 556)}
<path d="M300 30C260 30 260 70 300 76C340 70 340 30 300 30Z" fill="none" stroke="#8A949C" stroke-width="8"/><path d="M196 130Q300 50 404 130Z" fill="${tint}"/><rect x="226" y="130" width="148" height="320" fill="#DCEFF5" opacity=".85"/><path d="M226 190Q300 180 374 190V450H226Z" fill="#C9964F"/>${Array.from({ length: 60 }, (_, index) => `<ellipse cx="${236 + ((index * 37) % 128)}" cy="${204 + ((index * 61) % 236)}" rx="9" ry="5.6" fill="${['#4B3F38', '#F1D08A', '#E7B35C', '#7A5230'][index % 4]}" transform="rotate(${(index * 47) % 90} ${236 + ((index * 37) % 128)} ${204 + ((index * 61) % 236)})"/>`).join('')}
<rect x="226" y="130" width="148" height="320" fill="url(#sheen)" opacity=".8"/><path d="M180 450H420L400 490H200Z" fill="${tint}"/><path d="M140 400H226M374 320H460" stroke="#5D666D" stroke-width="10" stroke-linecap="round"/>${headAt('robin', 452, 262, 128)}`

/**
 * Only the roof takes the tint. The robin is painted over the dark hole, and the wooden ring
 * follows so that it lies over the edge of the hole and over any part of the bird that reaches it.
 * The ring covers radii 53 to 63 around a hole of 56, so no gap shows between them.
 */
const nestBox: Drawing = (tint) => `${ground(330, 552)}
<path d="M170 180L300 90L430 180V530H170Z" fill="#D9A66B"/><path d="M214 160V530M258 130V530M302 110V530M346 130V530M390 160V530" stroke="#B98247" stroke-width="3"/><path d="M130 200L300 66L470 200L448 226L300 112L152 226Z" fill="${tint}"/><circle cx="300" cy="300" r="56" fill="#3C2E26"/>${headAt('robin', 306, 306, 94)}<circle cx="300" cy="300" r="58" fill="none" stroke="#A8743E" stroke-width="10"/><path d="M300 400V436" stroke="#8B6240" stroke-width="15" stroke-linecap="round"/>`

/**
 * Takes no tint at all, as the hay and the wood have fixed colours. The 50 stalks are spread by
 * remainders, so they fall the same way each time: stalk 1 starts at x 163, leans 22 to the left
 * and rises 109. The minus before the height is plain text in the path, so the number after it has
 * to stay positive. All stalks start at y 256, below the top edge of the rack at 240, which is
 * painted over their feet.
 */
const hayRack: Drawing = () => `${ground(470, 500)}
<path d="M90 250C150 130 240 190 300 150C370 190 450 130 510 250Z" fill="#B7BE5A"/>${Array.from({ length: 50 }, (_, index) => `<path d="M${110 + ((index * 53) % 380)} 256q${((index * 31) % 60) - 30} -60 ${((index * 23) % 90) - 45} -${90 + ((index * 19) % 60)}" stroke="${['#8FA244', '#D9CF7A', '#A9B552'][index % 3]}" stroke-width="5" fill="none" stroke-linecap="round"/>`).join('')}
<path d="M70 240H530L470 480H130Z" fill="#D9A66B"/><path d="M170 240L206 480M250 240L262 480M350 240L338 480M430 240L394 480" stroke="#8C6A3E" stroke-width="15"/><path d="M70 240H530L520 276H80Z" fill="#B98247"/>`

/**
 * The tint is used for the screen only. The cable comes first so that its lower end disappears
 * behind the body. The sheen repeats the outline of the body at the end and lies over screen and
 * keys alike, so a change of size has to be made in both rectangles.
 */
const device: Drawing = (tint) => `${ground(300, 546)}
<path d="M390 110C470 60 520 120 500 200" stroke="#4C5257" stroke-width="11" fill="none" stroke-linecap="round"/><rect x="200" y="90" width="200" height="440" rx="40" fill="#32373B"/><rect x="220" y="116" width="160" height="120" rx="23" fill="${tint}"/><path d="M232 280H368M232 316H368M232 352H368M232 388H368M232 424H368M232 460H368" stroke="#5F676D" stroke-width="13" stroke-linecap="round"/><path d="M270 176C290 150 310 202 332 176" stroke="#fff" stroke-width="11" fill="none" stroke-linecap="round"/><rect x="200" y="90" width="200" height="440" rx="40" fill="url(#sheen)" opacity=".8"/>`

/**
 * Here the tint colours the water plants and not the castle, which stays grey with a darker left
 * side on each tower. The sand comes last because it has to hide the flat foot of the castle at y
 * 520 and the roots of the plants at 524.
 */
const ornament: Drawing = (tint) => `${ground(460, 530)}
<path d="M120 520V260L160 220V170H190V200H220V170H250V220L290 260V520ZM300 520V330L330 300V250H354V276H380V250H406V300L440 330V520Z" fill="#A7A9A4"/><path d="M120 520V260L160 220V520ZM300 520V330L330 300V520Z" fill="#8B8E88"/><path d="M180 520V430C180 384 240 384 240 430V520ZM350 520V450C350 416 396 416 396 450V520Z" fill="#4A4D4B"/><rect x="194" y="290" width="25" height="44" rx="12" fill="#4A4D4B"/>
<path d="M80 524C60 440 110 410 84 330M100 524C120 460 96 420 130 380M500 524C470 440 530 400 500 300M480 524C450 470 480 440 456 400" stroke="${tint}" stroke-width="17" fill="none" stroke-linecap="round"/><path d="M50 524Q300 496 550 524Q300 548 50 524Z" fill="#E2C48E"/>`

/**
 * The stand comes first and passes behind the wheel. The rim is a stroke of 34 around radius 190,
 * so it reaches from 173 to 207 and covers the edge of the pale disc at 200. The hub follows the
 * hamster and lies over it if the two meet.
 */
const wheel: Drawing = (tint) => `${ground(380, 540)}
<path d="M300 300L180 530M300 300L420 530" stroke="${darken(tint, 0.2)}" stroke-width="23" stroke-linecap="round"/><circle cx="300" cy="280" r="200" fill="${lighten(tint, 0.82)}"/><circle cx="300" cy="280" r="190" fill="none" stroke="${tint}" stroke-width="34"/>${headAt('hamster', 300, 372, 168)}<circle cx="300" cy="280" r="23" fill="${darken(tint, 0.2)}"/><path d="M160 530H440" stroke="${darken(tint, 0.2)}" stroke-width="25" stroke-linecap="round"/><path d="M166 190A160 160 0 0 1 250 122" stroke="#fff" stroke-width="14" fill="none" stroke-linecap="round"/>`

/**
 * The water repeats the lower outline of the bottle and starts at y 190, so that number alone sets
 * how full it looks. The cap and the neck follow the water and cover the ends of the bottle. The
 * sheen comes after the contents, and the marks on the right are put on top of it, every 50 units.
 */
const waterBottle: Drawing = (tint) => `${ground(210, 556)}
<path d="M220 90H380V400Q380 430 340 440H260Q220 430 220 400Z" fill="#D9EFF7"/><path d="M220 190H380V400Q380 430 340 440H260Q220 430 220 400Z" fill="#8FD0EA"/><rect x="206" y="60" width="188" height="46" rx="15" fill="${tint}"/><path d="M240 430H360V470H240Z" fill="${tint}"/><path d="M290 470V500L324 540" stroke="#A6B0B7" stroke-width="21" fill="none" stroke-linecap="round"/><path d="M220 90H380V430H220Z" fill="url(#sheen)"/><path d="M350 220h30M350 270h30M350 320h30M350 370h30" stroke="#fff" stroke-width="5"/>`

/**
 * Tray, cushion and animal are painted before the bars and so appear inside. The 13 bars run from
 * x 84 to 516 and share a path with three cross wires. The outline is then drawn again without a
 * fill, so its thick edge lies over the ends of the cross wires.
 */
const crate: Drawing = (tint, animal) => `${ground(540, 510)}
<rect x="70" y="150" width="460" height="340" rx="13" fill="#F3F1EE"/><path d="M80 470Q300 430 520 470V490H80Z" fill="${tint}"/><path d="M90 440Q300 390 510 440Q520 480 300 480T90 440Z" fill="${lighten(tint, 0.4)}"/>${headAt(animal, 300, 346, 200, 1)}<path d="${bars(84, 156, 432, 330, 36)}M74 236H526M74 320H526M74 404H526" stroke="#4C5257" stroke-width="5.4"/><rect x="70" y="150" width="460" height="340" rx="13" fill="none" stroke="#32373B" stroke-width="12"/><rect x="240" y="120" width="120" height="30" rx="13" fill="#32373B"/>`

/**
 * The six wells stand on a flattened ring, twice as wide as it is high, to match the slanted view
 * of the board. 6.283 is a full turn in radians, so well 0 lies at 448, 322 and well 1 at about
 * 374, 386. Odd wells are closed with a yellow lid and a highlight 10 units higher; even ones are
 * open, dark and hold a treat. The same position is worked out again for the detail in each well,
 * so a change to the ring has to be made in all of them.
 */
const puzzle: Drawing = (tint) => `${ground(480, 480)}
<ellipse cx="300" cy="350" rx="236" ry="120" fill="${darken(tint, 0.24)}"/><ellipse cx="300" cy="322" rx="236" ry="120" fill="${tint}"/>${[0, 1, 2, 3, 4, 5].map((index) => `<ellipse cx="${300 + Math.cos((index / 6) * 6.283) * 148}" cy="${322 + Math.sin((index / 6) * 6.283) * 74}" rx="50" ry="28" fill="${index % 2 ? '#F6C34A' : darken(tint, 0.3)}"/>${index % 2 ? `<ellipse cx="${300 + Math.cos((index / 6) * 6.283) * 148}" cy="${312 + Math.sin((index / 6) * 6.283) * 74}" rx="21" ry="12" fill="#fff" opacity=".7"/>` : `<ellipse cx="${300 + Math.cos((index / 6) * 6.283) * 148}" cy="${324 + Math.sin((index / 6) * 6.283) * 74}" rx="17" ry="11" fill="#B5713A"/>`}`).join('')}<ellipse cx="300" cy="318" rx="52" ry="30" fill="#fff" opacity=".85"/>`

/**
 * The functions are not exported themselves, so a new drawing can be reached only once it is
 * listed here. The check makes sure that each entry is a Drawing but keeps the exact names as
 * keys, which a plain Record type would widen to any string. Renaming a function also renames its
 * key.
 */
export const hardGoods = {
  bowl,
  fountain,
  cage,
  birdcage,
  hutch,
  aquarium,
  vivarium,
  scratcher,
  litterTray,
  carrier,
  brush,
  feeder,
  nestBox,
  hayRack,
  device,
  ornament,
  wheel,
  waterBottle,
  crate,
  puzzle,
} satisfies Record<string, Drawing>
