/*
 * Draws fifteen animals as fragments of SVG. A caller gives an animal and a number; the number
 * picks a coat, the coat's colours go into that animal's own drawing function, and the resulting
 * shapes can be scaled and moved into a larger picture. The drawing functions share small helpers
 * for eyes, cheeks, mouths and mirrored parts, which rely on x = 100 being the middle of the box.
 * SVG paints later shapes over earlier ones, so the order of the lines within a drawing decides
 * what is hidden.
 */
import { darken, lighten } from './colour.mts'

/** Animals as friendly heads in a box of 200 by 200, looking at the shopper. */
export type Animal =
  | 'dog'
  | 'terrier'
  | 'cat'
  | 'rabbit'
  | 'guineaPig'
  | 'hamster'
  | 'hedgehog'
  | 'budgie'
  | 'robin'
  | 'hen'
  | 'fish'
  | 'tropicalFish'
  | 'tortoise'
  | 'gecko'
  | 'horse'

/**
 * Only `fur` is required. A drawing that uses `mark` or `light` supplies its own default, either a
 * shade of the fur or a fixed colour, so one coat can come out differently on two animals.
 */
export type Coat = { fur: string; mark?: string; light?: string }

/**
 * Shared by eyes, mouths and fine lines whatever the coat. The default mark of `tropicalFish` and
 * the paw lines in animal-bodies write the same value out, so a change here does not reach them.
 */
const ink = '#2B2523'

/**
 * The highlight sits up and to the right by fractions of `size`, so it keeps its place when the
 * eye grows: size 7.5 moves it 2.4 right and 2.85 up, with a radius of 2.55.
 */
const eye = (x: number, y: number, size = 7.5) =>
  `<circle cx="${x}" cy="${y}" r="${size}" fill="${ink}"/><circle cx="${x + size * 0.32}" cy="${y - size * 0.38}" r="${size * 0.34}" fill="#fff"/>`

/**
 * `gap` is half the distance between the eyes: 29 puts them at 71 and 129. Two calls are used
 * instead of `mirrored` so that both highlights fall on the same side. A `size` left out is passed
 * on as undefined, which makes `eye` use its default.
 */
const eyes = (gap: number, y: number, size?: number) => eye(100 - gap, y, size) + eye(100 + gap, y, size)

/**
 * `gap` counts from the middle as in `eyes`, so 40 gives centres at 60 and 140. The blush is
 * partly see-through and takes on the colour beneath it, so it has to follow the face.
 */
const cheeks = (gap: number, y: number) =>
  [100 - gap, 100 + gap]
    .map((x) => `<ellipse cx="${x}" cy="${y}" rx="10" ry="6.5" fill="#F08A7B" opacity=".35"/>`)
    .join('')

/**
 * Two curves meet at x = 100, back at height `y`, which gives the mouth its double bow. `depth`
 * places the control points, and the line itself sinks only half as far: `smile(134)` runs from 87
 * to 113 and dips to 138.5.
 */
const smile = (y: number, width = 13, depth = 9) =>
  `<path d="M${100 - width} ${y}Q${100 - width / 2} ${y + depth} 100 ${y}Q${100 + width / 2} ${y + depth} ${100 + width} ${y}" fill="none" stroke="${ink}" stroke-width="3.4" stroke-linecap="round"/>`

/**
 * Repeats the shape with each x turned into 200 - x, so a point at 62 appears again at 138. Only
 * the left half needs drawing, but anything lopsided inside the shape, such as a highlight, is
 * flipped too. The markup is written twice, so an id in it would occur twice.
 */
const mirrored = (shape: string) => `${shape}<g transform="matrix(-1 0 0 1 200 0)">${shape}</g>`

/**
 * The ears come first so that the head covers the place where they join. The patch in `mark` is
 * left out of `mirrored` on purpose of shape: it lies over the right eye only. The inner ear is
 * darkened from `mark`, so a coat with its own mark recolours ears and patch together.
 */
const dog = ({ fur, mark = darken(fur, 0.3), light = lighten(fur, 0.72) }: Coat) => `
${mirrored(`<path d="M62 40C34 32 12 58 16 96C18 124 34 140 46 130C60 118 58 84 70 62Z" fill="${mark}"/><path d="M52 50C34 50 24 70 27 96C28 110 35 120 41 116C50 106 48 78 58 60Z" fill="${darken(mark, 0.14)}" opacity=".5"/>`)}
<path d="M100 26C142 26 158 58 157 96C156 140 134 170 100 170C66 170 44 140 43 96C42 58 58 26 100 26Z" fill="${fur}"/>
<path d="M100 27C138 27 156 54 157 90C148 106 126 104 118 84C112 66 112 44 100 27Z" fill="${mark}"/>
<path d="M100 34C106 56 107 76 116 92C138 104 140 168 100 168C60 168 62 104 84 92C93 76 94 56 100 34Z" fill="${light}"/>
${eyes(29, 88)}
<path d="M63 70Q71 63 79 67M137 70Q129 63 121 67" stroke="${ink}" stroke-width="3" fill="none" stroke-linecap="round" opacity=".55"/>
<path d="M100 108C113 108 119 113 117 120C114 129 106 132 100 132C94 132 86 129 83 120C81 113 87 108 100 108Z" fill="${ink}"/>
<ellipse cx="95" cy="114" rx="6" ry="2.6" fill="#fff" opacity=".45"/>
<path d="M91 146Q100 152 109 146L108 158C107 168 93 168 92 158Z" fill="#EE7F86"/>
<path d="M100 132V141M80 138Q88 150 100 142Q112 150 120 138" stroke="${ink}" stroke-width="3.4" fill="none" stroke-linecap="round"/>
${cheeks(40, 124)}`

/**
 * Straight segments instead of curves give the ragged edge of head, beard and tuft. The tongue
 * starts at y = 141, just under the mouth that `smile(134)` dips to 138.5, so the two have to be
 * moved together.
 */
const terrier = ({ fur, mark = darken(fur, 0.3), light = lighten(fur, 0.6) }: Coat) => `
${mirrored(`<path d="M50 72C38 44 40 18 50 14C62 14 82 34 86 48Z" fill="${mark}"/><path d="M55 62C47 46 48 30 53 26C60 28 70 40 74 48Z" fill="#E9A79A" opacity=".75"/>`)}
<path d="M100 32C138 32 154 62 152 92L164 104L152 112L160 126L144 130L146 146L128 148L120 166L100 160L80 166L72 148L54 146L56 130L40 126L48 112L36 104L48 92C46 62 62 32 100 32Z" fill="${fur}"/>
<path d="M60 112L52 128L66 130L66 148L82 148L88 168L100 162L112 168L118 148L134 148L134 130L148 128L140 112C128 98 114 100 100 104C86 100 72 98 60 112Z" fill="${light}"/>
<path d="M76 34L84 20L92 30L100 16L108 30L116 20L124 34L100 44Z" fill="${fur}"/>
${eyes(26, 88)}
<path d="M60 78L70 68L78 74L88 72M140 78L130 68L122 74L112 72" stroke="${light}" stroke-width="7" fill="none" stroke-linecap="round" stroke-linejoin="round"/>
<path d="M100 106C111 106 116 110 114 117C111 125 105 127 100 127C95 127 89 125 86 117C84 110 89 106 100 106Z" fill="${ink}"/>
${smile(134)}<path d="M93 141Q100 146 107 141L106 150C105 157 95 157 94 150Z" fill="#EE7F86"/>`

/**
 * The irises are mirrored, but pupils and highlights are placed one by one. The highlights sit at
 * 73 and 133, each 3 to the right of its pupil; mirroring would put the second at 127, and the
 * light would seem to come from two sides.
 */
const cat = ({ fur, mark = darken(fur, 0.24), light = lighten(fur, 0.74) }: Coat) => `
${mirrored(`<path d="M44 86C36 50 38 22 46 18C58 20 82 38 90 52Z" fill="${fur}"/><path d="M51 72C46 50 47 36 51 33C59 37 71 47 77 56Z" fill="#F0A79E"/>`)}
<path d="M100 40C142 40 164 72 164 106C164 144 136 166 100 166C64 166 36 144 36 106C36 72 58 40 100 40Z" fill="${fur}"/>
<path d="M92 42H108L104 74Q100 80 96 74ZM70 48L82 44L88 70Q84 74 80 70ZM130 48L118 44L112 70Q116 74 120 70Z" fill="${mark}"/>
${mirrored(`<path d="M37 100Q52 102 60 110Q50 112 37 111ZM40 124Q52 122 62 126Q52 132 44 134Z" fill="${mark}"/>`)}
<path d="M100 112C128 106 138 124 132 142C126 160 112 166 100 166C88 166 74 160 68 142C62 124 72 106 100 112Z" fill="${light}"/>
${mirrored('<ellipse cx="70" cy="100" rx="13" ry="12.5" fill="#B9D36A"/>')}
<ellipse cx="70" cy="100" rx="6" ry="10.5" fill="${ink}"/><ellipse cx="130" cy="100" rx="6" ry="10.5" fill="${ink}"/>
<circle cx="73" cy="95" r="3" fill="#fff"/><circle cx="133" cy="95" r="3" fill="#fff"/>
<path d="M90 119H110Q108 128 100 131Q92 128 90 119Z" fill="#E4737C"/>
${smile(137, 15, 11)}<path d="M100 131V138" stroke="${ink}" stroke-width="3"/>
<path d="M64 128L28 122M64 135L28 138M136 128L172 122M136 135L172 138" stroke="${ink}" stroke-width="1.8" opacity=".5" stroke-linecap="round"/>`

/**
 * The ears are drawn separately because they differ: the left one stands up in `fur`, the right
 * one leans outwards in `mark`. Both precede the head, which hides their lower ends. The teeth
 * begin at y = 150, below the mouth's lowest point of 147.5.
 */
const rabbit = ({ fur, mark = darken(fur, 0.2), light = lighten(fur, 0.72) }: Coat) => `
<path d="M82 84C58 66 50 22 62 4C78 -4 98 36 98 74Z" fill="${fur}"/><path d="M82 72C66 58 60 28 66 16C76 16 88 44 90 68Z" fill="#F2AFA6"/>
<path d="M118 84C126 48 152 14 172 16C184 28 164 62 136 86Z" fill="${mark}"/><path d="M126 74C134 50 152 30 165 28C168 38 152 60 134 78Z" fill="#F2AFA6"/>
<path d="M100 60C138 60 156 88 156 118C156 150 132 172 100 172C68 172 44 150 44 118C44 88 62 60 100 60Z" fill="${fur}"/>
<path d="M100 66C108 90 112 104 124 118C138 136 126 172 100 172C74 172 62 136 76 118C88 104 92 90 100 66Z" fill="${light}"/>
${eyes(33, 110, 8.5)}${cheeks(42, 134)}
<path d="M91 126H109Q107 134 100 137Q93 134 91 126Z" fill="#E4737C"/>${smile(143, 12, 9)}<path d="M100 137V144" stroke="${ink}" stroke-width="3"/>
<path d="M94 150H106V159Q100 162 94 159Z" fill="#fff" stroke="${ink}" stroke-width="1.6"/>
<path d="M68 136L38 132M68 143L40 148M132 136L162 132M132 143L160 148" stroke="${ink}" stroke-width="1.6" opacity=".4" stroke-linecap="round"/>`

/**
 * None of this animal's coats sets `light`, so the fixed cream is what they all show on the blaze
 * and tuft. The large patch in `mark` covers the right side only, and the blaze is painted after
 * it.
 */
const guineaPig = ({ fur, mark = darken(fur, 0.3), light = '#FFF6EA' }: Coat) => `
${mirrored(`<path d="M58 74C34 58 22 76 30 96C38 108 54 100 62 92Z" fill="${mark}"/>`)}
<path d="M100 38C142 38 164 74 162 112C160 150 134 168 100 168C66 168 40 150 38 112C36 74 58 38 100 38Z" fill="${fur}"/>
<path d="M100 38C142 38 164 74 162 112C160 138 148 152 134 160C124 130 124 70 100 38Z" fill="${mark}"/>
<path d="M100 36C108 70 118 92 122 118C126 148 114 168 100 168C86 168 74 148 78 118C82 92 92 70 100 36Z" fill="${light}"/>
<path d="M88 42L94 28L100 38L107 26L112 42Z" fill="${light}"/>
${eyes(40, 100, 8.5)}${cheeks(44, 126)}
<path d="M90 122Q100 116 110 122Q108 132 100 134Q92 132 90 122Z" fill="#E58E89"/>${smile(141, 11, 8)}<path d="M100 134V142" stroke="${ink}" stroke-width="3"/>`

/**
 * Does not read `mark`, so setting one in a hamster's coat changes nothing; the stripe on the
 * forehead is darkened from the fur. The broad light shape must follow the head and precede the
 * eyes, cheeks and mouth that lie on it.
 */
const hamster = ({ fur, light = '#FFF6EA' }: Coat) => `
${mirrored(`<circle cx="54" cy="60" r="21" fill="${fur}"/><circle cx="54" cy="61" r="12" fill="#F0A79E"/>`)}
<path d="M100 42C140 42 170 78 170 116C170 150 140 168 100 168C60 168 30 150 30 116C30 78 60 42 100 42Z" fill="${fur}"/>
<path d="M100 96C118 92 164 96 168 124C166 152 138 168 100 168C62 168 34 152 32 124C36 96 82 92 100 96Z" fill="${light}"/>
<path d="M96 43H104L103 74Q100 80 97 74Z" fill="${darken(fur, 0.3)}"/>
${eyes(34, 98, 9)}${cheeks(50, 128)}
<path d="M93 116Q100 111 107 116Q105 123 100 124Q95 123 93 116Z" fill="#E4737C"/>${smile(130, 10, 8)}<path d="M100 124V131" stroke="${ink}" stroke-width="3"/>
<path d="M95 137H105V144Q100 147 95 144Z" fill="#fff" stroke="${ink}" stroke-width="1.4"/>`

/**
 * The spines are a zigzag around (100, 104): 21 tips at radius 86, each followed by a notch at
 * radius 70. The angle runs from 1.16π down to -0.16π in steps of 0.066π, and `turn` goes half a
 * step further, so a notch falls midway between two tips. Index 10 has the angle π/2 and puts its
 * tip at the top, (100, 18). The sine is subtracted because y grows downwards in SVG. The closing
 * line along y = 150 is hidden by the head painted next.
 */
const hedgehog = ({ fur, mark = '#5B4336', light = '#F7E3C8' }: Coat) => `
<path d="${Array.from({ length: 21 }, (_, index) => {
  const angle = Math.PI * (1.16 - (index / 20) * 1.32)
  const [outer, inner] = [86, 70]
  const turn = angle - Math.PI * 0.033
  return `${index ? 'L' : 'M'}${(100 + Math.cos(angle) * outer).toFixed(1)} ${(104 - Math.sin(angle) * outer).toFixed(1)}L${(100 + Math.cos(turn) * inner).toFixed(1)} ${(104 - Math.sin(turn) * inner).toFixed(1)}`
}).join('')}L150 150H50Z" fill="${mark}"/>
<path d="M100 40C136 40 160 68 160 108C160 146 134 166 100 166C66 166 40 146 40 108C40 68 64 40 100 40Z" fill="${fur}"/>
${mirrored(`<circle cx="54" cy="84" r="13" fill="${mark}"/><circle cx="54" cy="85" r="7" fill="#E9A79B"/>`)}
<path d="M100 76C112 60 150 74 152 112C152 146 132 166 100 166C68 166 48 146 48 112C50 74 88 60 100 76Z" fill="${light}"/>
${eyes(28, 106, 8)}${cheeks(38, 130)}<ellipse cx="100" cy="128" rx="11" ry="9" fill="${ink}"/><circle cx="96" cy="125" r="3" fill="#fff" opacity=".7"/>${smile(142, 10, 8)}`

/**
 * `mark` colours the large mask over the upper head, so `fur` shows mostly below y = 116. Both
 * defaults are fixed colours: the green coat, which gives only `fur`, still gets a yellow face,
 * while the blue one has to name its own mark and light.
 */
const budgie = ({ fur, mark = '#F6D64B', light = '#FFF3B0' }: Coat) => `
<path d="M100 24C140 24 156 60 154 100C152 146 134 176 100 176C66 176 48 146 46 100C44 60 60 24 100 24Z" fill="${fur}"/>
<path d="M100 24C138 24 154 54 152 84C146 108 126 116 100 116C74 116 54 108 48 84C46 54 62 24 100 24Z" fill="${mark}"/>
<path d="M66 40Q100 26 134 40M58 52Q62 46 70 50M142 52Q138 46 130 50M52 66Q60 60 66 64M148 66Q140 60 134 64" stroke="${ink}" stroke-width="3.4" fill="none" opacity=".5" stroke-linecap="round"/>
<ellipse cx="100" cy="92" rx="27" ry="19" fill="${light}"/>
${eyes(31, 76, 8)}
<path d="M88 80Q100 70 112 80Q114 98 100 110Q86 98 88 80Z" fill="#F0953A"/><path d="M88 81Q100 74 112 81Q106 87 100 86Q94 87 88 81Z" fill="#6FA8D6"/>
<circle cx="70" cy="106" r="5" fill="#4A6FC0"/><circle cx="130" cy="106" r="5" fill="#4A6FC0"/><circle cx="84" cy="115" r="3.6" fill="${ink}"/><circle cx="116" cy="115" r="3.6" fill="${ink}"/>`

/**
 * A whole bird seen from the side, facing left, so it calls `eye` once and mirrors nothing. The
 * tail precedes the body, which covers its root; the breast, belly and wing then follow on top.
 * The feet reach y = 190, close to the lower edge of the box.
 */
const robin = ({ fur, mark = '#E5672F', light = '#FBF1E2' }: Coat) => `
<path d="M152 96L190 82L184 108L156 120Z" fill="${darken(fur, 0.2)}"/>
<path d="M96 32C140 32 166 70 162 112C158 150 132 172 100 172C62 172 38 146 38 106C38 62 58 32 96 32Z" fill="${fur}"/>
<path d="M84 50C116 52 124 84 118 110C112 140 96 156 72 156C50 146 38 128 38 104C38 74 56 50 84 50Z" fill="${mark}"/>
<path d="M60 150C84 152 112 142 120 112C138 130 128 170 100 172C84 172 70 164 60 150Z" fill="${light}"/>
<path d="M126 92C152 92 166 112 158 140C140 144 120 126 126 92Z" fill="${darken(fur, 0.22)}"/>
<path d="M42 80L14 90L44 98Z" fill="#4B4038"/>${eye(76, 78, 8.5)}
<path d="M88 170V188M108 170V188M80 190L88 186L96 190M100 190L108 186L116 190" stroke="#4B4038" stroke-width="4" fill="none" stroke-linecap="round"/>`

/**
 * Does not read `light`. The comb is painted before the head, which hides its lower edge, and the
 * beak before the red wattles that hang from it. The feathers below are half see-through, so their
 * tone mixes `mark` with the fur.
 */
const hen = ({ fur, mark = darken(fur, 0.2) }: Coat) => `
<path d="M76 40C70 20 88 14 92 28C94 10 112 12 110 28C120 18 134 26 124 44Z" fill="#DB3B35"/>
<path d="M100 36C138 36 152 66 154 96C158 138 140 176 100 176C60 176 42 138 46 96C48 66 62 36 100 36Z" fill="${fur}"/>
<path d="M62 130Q70 142 80 132Q90 144 100 134Q110 144 120 132Q130 142 138 130Q138 160 100 172Q62 160 62 130Z" fill="${mark}" opacity=".5"/>
${eyes(29, 80, 8)}<path d="M84 92L100 84L116 92L100 110Z" fill="#F0A23A"/><path d="M90 104C84 124 98 128 100 114C102 128 116 124 110 104L100 110Z" fill="#DB3B35"/>${cheeks(38, 102)}`

/**
 * Seen from the side, facing left. Tail and fins come first so that the body covers their roots;
 * the light belly follows, and the gill line and scales go over both. The eye is centred at 41 on
 * a white disc at 42, a touch nearer the mouth.
 */
const fish = ({ fur, mark = darken(fur, 0.16), light = lighten(fur, 0.6) }: Coat) => `
<path d="M138 96C158 62 182 54 192 62C184 82 184 114 192 138C180 146 156 132 138 106Z" fill="${mark}"/>
<path d="M76 58C84 30 116 26 134 40C130 54 126 62 116 70Z" fill="${mark}"/><path d="M84 140C90 164 112 168 124 160C122 148 116 140 108 134Z" fill="${mark}"/>
<path d="M14 102C26 68 62 52 94 56C124 60 142 82 150 102C140 124 120 146 90 148C58 148 26 134 14 102Z" fill="${fur}"/>
<path d="M20 112C44 122 90 128 146 110C134 130 116 146 90 148C60 148 32 136 20 112Z" fill="${light}"/>
<path d="M64 62Q82 102 64 144" stroke="${mark}" stroke-width="4" fill="none"/>
<path d="M84 78Q94 84 84 94M84 100Q94 106 84 116M102 84Q112 90 102 100M102 106Q112 112 102 122M120 92Q130 98 120 108" stroke="${mark}" stroke-width="3.4" fill="none" opacity=".7" stroke-linecap="round"/>
<circle cx="42" cy="90" r="12" fill="#fff"/>${eye(41, 90, 7.5)}<path d="M18 108Q26 116 36 111" stroke="${ink}" stroke-width="3" fill="none" stroke-linecap="round"/>`

/**
 * Each light band is filled first, and its two edges are then drawn as open lines along the same
 * curves. The coordinates stand in both paths, so a band that is moved needs its edges moved with
 * it.
 */
const tropicalFish = ({ fur, mark = '#2B2523', light = '#fff' }: Coat) => `
<path d="M92 62C96 20 130 8 146 14C134 34 128 56 128 74ZM92 142C96 180 130 192 146 186C134 166 128 146 128 126Z" fill="${darken(fur, 0.12)}"/>
<path d="M142 100C160 76 178 70 190 74C184 92 184 108 190 126C178 130 160 124 142 100Z" fill="${fur}"/>
<path d="M16 102C34 62 70 44 102 52C130 60 146 82 150 100C146 118 130 140 102 148C70 156 34 140 16 102Z" fill="${fur}"/>
<path d="M62 54Q54 100 62 148L78 151Q70 100 78 50ZM106 53Q102 100 106 147L120 141Q118 100 120 59Z" fill="${light}"/>
<path d="M62 54Q54 100 62 148M78 50Q70 100 78 151M106 53Q102 100 106 147M120 59Q118 100 120 141" stroke="${mark}" stroke-width="4" fill="none"/>
<circle cx="42" cy="92" r="11" fill="#fff"/>${eye(41, 92, 7)}<path d="M20 108Q28 115 37 110" stroke="${ink}" stroke-width="3" fill="none" stroke-linecap="round"/>`

/**
 * Here `fur` is the skin, while `mark` and `light` colour the shell. Legs and head come before the
 * shell so that it covers where they join. The four plates are one path with a shared outline, and
 * the rim goes over the shell's lower edge.
 */
const tortoise = ({ fur, mark = '#8A6A3B', light = '#C49A58' }: Coat) => `
<path d="M58 132C48 134 42 150 46 164H70L74 140ZM136 140C132 150 132 158 134 166H158C160 150 156 138 146 132Z" fill="${darken(fur, 0.14)}"/>
<path d="M60 112C44 84 14 82 12 104C12 126 38 136 62 134Z" fill="${fur}"/>
<path d="M46 134C44 82 76 46 114 48C152 50 180 88 180 134Q112 154 46 134Z" fill="${mark}"/>
<path d="M92 62H128L142 88L126 112H94L80 88ZM76 94L90 116L84 134H56C56 118 64 104 76 94ZM146 94L130 116L138 134H170C168 118 158 104 146 94ZM98 118H124L130 136H92Z" fill="${light}" stroke="${darken(mark, 0.2)}" stroke-width="3" stroke-linejoin="round"/>
<path d="M42 132Q112 156 184 132Q182 146 168 148Q112 160 56 148Q44 144 42 132Z" fill="${darken(mark, 0.2)}"/>
${eye(30, 100, 6)}<path d="M16 112Q24 120 34 116" stroke="${ink}" stroke-width="3" fill="none" stroke-linecap="round"/>`

/**
 * The spots take x from one list and y from the other at the same index, so both lists need the
 * same length; otherwise `cy` would read undefined. Index 4 gives (100, 70) with radius 5.4, since
 * even positions get the larger spot and odd ones radius 4.
 */
const gecko = ({ fur, mark = darken(fur, 0.34), light = lighten(fur, 0.55) }: Coat) => `
<path d="M100 44C142 44 172 72 170 104C166 142 134 160 100 160C66 160 34 142 30 104C28 72 58 44 100 44Z" fill="${fur}"/>
<path d="M36 118C60 138 140 138 164 118C156 146 130 160 100 160C70 160 44 146 36 118Z" fill="${light}"/>
${[72, 90, 110, 128, 100, 82, 118].map((x, index) => `<circle cx="${x}" cy="${[62, 54, 54, 62, 70, 76, 76][index]}" r="${index % 2 ? 4 : 5.4}" fill="${mark}"/>`).join('')}
${mirrored(`<circle cx="54" cy="88" r="19" fill="${fur}"/><circle cx="54" cy="88" r="15" fill="#F4C648"/>`)}
<ellipse cx="54" cy="88" rx="4" ry="12" fill="${ink}"/><ellipse cx="146" cy="88" rx="4" ry="12" fill="${ink}"/>
<path d="M40 116Q100 148 160 116" stroke="${ink}" stroke-width="3.4" fill="none" stroke-linecap="round"/><circle cx="92" cy="108" r="2.4" fill="${ink}"/><circle cx="108" cy="108" r="2.4" fill="${ink}"/>${cheeks(48, 120)}`

/**
 * The mane goes behind the ears and head, longer on the left than on the right. The forelock
 * follows the blaze and covers its upper end. The muzzle has a tint of its own made from `fur`, so
 * a coat's `light` changes the blaze alone.
 */
const horse = ({ fur, mark = darken(fur, 0.4), light = lighten(fur, 0.8) }: Coat) => `
<path d="M64 44C40 60 30 104 42 146C58 142 66 120 66 96ZM136 44C146 50 150 70 150 84L134 96Z" fill="${mark}"/>
${mirrored(`<path d="M66 56C54 38 54 18 64 8C78 16 88 32 88 48Z" fill="${fur}"/><path d="M69 46C63 36 63 26 67 20C74 26 79 36 80 44Z" fill="#E9A79A" opacity=".75"/>`)}
<path d="M100 32C134 32 146 54 143 82C141 104 132 122 131 144C131 172 120 190 100 190C80 190 69 172 69 144C68 122 59 104 57 82C54 54 66 32 100 32Z" fill="${fur}"/>
<path d="M100 50C110 62 111 92 108 130H92C89 92 90 62 100 50Z" fill="${light}"/>
<path d="M70 140C78 126 122 126 130 140C134 170 122 190 100 190C78 190 66 170 70 140Z" fill="${lighten(fur, 0.45)}"/>
<path d="M84 12C104 4 124 20 124 40C120 56 112 62 104 74C102 62 96 58 88 62C90 50 78 40 76 28Z" fill="${mark}"/>
${eyes(31, 86)}<ellipse cx="86" cy="150" rx="5" ry="7" fill="${ink}" opacity=".75"/><ellipse cx="114" cy="150" rx="5" ry="7" fill="${ink}" opacity=".75"/>
${smile(170, 15, 8)}${cheeks(34, 112)}`

/**
 * The Record type demands an entry for every name in `Animal`, so a new animal does not compile
 * until it has a drawing here and a list in `coats`.
 */
const heads: Record<Animal, (coat: Coat) => string> = {
  dog,
  terrier,
  cat,
  rabbit,
  guineaPig,
  hamster,
  hedgehog,
  budgie,
  robin,
  hen,
  fish,
  tropicalFish,
  tortoise,
  gecko,
  horse,
}

/** Coats that suit each animal; a picture picks one by its number. */
const coats: Record<Animal, Coat[]> = {
  dog: [
    { fur: '#D99A5B', mark: '#A9683A', light: '#FFF1DF' },
    { fur: '#F4E3C8', mark: '#D6A869', light: '#FFF9EF' },
    { fur: '#4A4240', mark: '#2F2928', light: '#F2E6DA' },
    { fur: '#F7F1E8', mark: '#8B5E42', light: '#FFFFFF' },
  ],
  terrier: [
    { fur: '#B98A5A', mark: '#7C5A3C', light: '#EBD3B4' },
    { fur: '#9AA0A6', mark: '#5F666D', light: '#E9ECEF' },
    { fur: '#F6EFE4', mark: '#C9A071', light: '#FFFFFF' },
  ],
  cat: [
    { fur: '#EFA35B', mark: '#CB7430' },
    { fur: '#9BA3AD', mark: '#6B747F' },
    { fur: '#4C4A50', mark: '#353338', light: '#F3F0EE' },
    { fur: '#F3E4CF', mark: '#B98D66' },
  ],
  rabbit: [{ fur: '#B58B66' }, { fur: '#B9B4B0' }, { fur: '#F5EDE2', mark: '#D9C3A8' }],
  guineaPig: [
    { fur: '#D98F4E', mark: '#5A4038' },
    { fur: '#E9C08A', mark: '#C47E42' },
  ],
  hamster: [{ fur: '#E2A560' }, { fur: '#B7B2B0' }],
  hedgehog: [{ fur: '#8A6A52' }],
  budgie: [{ fur: '#5DBB63' }, { fur: '#4FA8DC', mark: '#FFFFFF', light: '#F1F6FA' }],
  robin: [{ fur: '#9A7B5F' }],
  hen: [{ fur: '#D98B52' }, { fur: '#FBF6EE', mark: '#E3D3BF' }],
  fish: [{ fur: '#F58B3C' }, { fur: '#F2B33D' }],
  tropicalFish: [{ fur: '#F4762F' }, { fur: '#3E7FD0', light: '#F8D648' }],
  tortoise: [{ fur: '#A8B06B' }],
  gecko: [{ fur: '#F0C25A' }, { fur: '#9CC46A' }],
  horse: [{ fur: '#A86B3F', mark: '#4A3026', light: '#FFF4E6' }],
}

/**
 * The number wraps around the list: dogs have four coats, so 5 gives index 1. Adding or moving a
 * coat therefore changes which pictures get which colours. The fallback serves an index that finds
 * nothing, as with -1, which stays -1 after the remainder, or with a fraction.
 */
export const coatOf = (animal: Animal, pick = 0): Coat => {
  const choice = coats[animal]
  return choice[pick % choice.length] ?? { fur: '#D99A5B' }
}

/**
 * Returns bare shapes in the 200 by 200 box, without an svg element around them. `headAt` wraps
 * them in a group: a size of 100 gives scale 0.5 and a shift of x - 50 and y - 50, so the middle
 * of the box lands on (x, y).
 */
export const drawHead = (animal: Animal, pick = 0): string => heads[animal](coatOf(animal, pick))

/** A head placed by its centre, `size` wide. */
export const headAt = (animal: Animal, x: number, y: number, size: number, pick = 0): string =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 200})">${drawHead(animal, pick)}</g>`
