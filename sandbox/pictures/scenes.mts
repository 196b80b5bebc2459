/*
 * Composes SVG text from shares of the picture's size, so one layout works at whatever width and
 * height the caller picks. drawScene paints a backdrop only when there is a colour, then the cast,
 * then the things, all given one common floor line. Heads, bodies, props and letters come from
 * other modules as strings and are joined in painting order. Avatars, faces, single props and
 * logos skip the scene and use fixed sizes.
 */
import { standing } from './animal-bodies.mts'
import { headAt, type Animal } from './animal-heads.mts'
import { darken, lighten } from './colour.mts'
import { letter, letterBlock } from './lettering.mts'
import { propAt, type Prop } from './props.mts'

/** Somebody in a scene: x in shares of the width, height in shares of the scene's. */
export type Actor = [animal: Animal, x: number, height: number, coat?: number]
export type Thing = [prop: Prop, x: number, height: number]

export type Scene = {
  width: number
  height: number
  /** No colour: the picture is see-through and has no ground. */
  colour?: string
  cast?: Actor[]
  things?: Thing[]
  /** Leaves the upper part calm, for words that lie over it. */
  place?: 'garden' | 'home'
}

/**
 * The viewBox equals the outer size, so inner coordinates are pixels until somebody rewrites width
 * and height; then the whole content scales.
 */
const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`

const paws = (width: number, height: number, colour: string) =>
  Array.from({ length: 9 }, (_, index) => {
    // The remainder wraps steps of 0.37 back into the width: index 0 gives 0.08, 1 gives 0.45, 2
    // gives 0.82 and 3 gives 1.19, so 0.19. The spread looks random but is the same on each
    // drawing.
    const x = ((index * 0.37 + 0.08) % 1) * width
    // Wrapping at 0.62 keeps the paws' centres out of the lowest part of the picture: index 3
    // gives 0.75, so 0.13.
    const y = ((index * 0.23 + 0.06) % 0.62) * height
    // Three sizes take turns, 0.05, 0.062 and 0.074 of the height, so a scene's width has no
    // effect on them.
    const size = height * (0.05 + (index % 3) * 0.012)
    return `<g transform="translate(${x} ${y}) rotate(${((index * 53) % 70) - 35}) scale(${size / 60})" fill="${colour}"><ellipse cy="14" rx="19" ry="15"/><ellipse cx="-22" cy="-4" rx="7" ry="10"/><ellipse cx="-8" cy="-16" rx="7" ry="11"/><ellipse cx="8" cy="-16" rx="7" ry="11"/><ellipse cx="22" cy="-4" rx="7" ry="10"/></g>`
  }).join('')

const garden = (width: number, height: number, colour: string) => {
  const at = (x: number, y: number) => `${x * width} ${y * height}`
  const tuft = (x: number) =>
    `<path d="M${at(x, 0.93)}q-6 -${height * 0.07} -${height * 0.03} -${height * 0.09}M${at(x, 0.93)}q0 -${height * 0.07} ${height * 0.005} -${height * 0.11}M${at(x, 0.93)}q6 -${height * 0.06} ${height * 0.035} -${height * 0.08}" stroke="${darken(colour, 0.3)}" stroke-width="${height * 0.011}" fill="none" stroke-linecap="round"/>`
  return `<circle cx="${width * 0.84}" cy="${height * 0.2}" r="${height * 0.1}" fill="${lighten(colour, 0.55)}" opacity=".5"/>
<path d="M${at(0, 0.72)}Q${at(0.24, 0.56)} ${at(0.5, 0.7)}T${at(1, 0.64)}V${height}H0Z" fill="${darken(colour, 0.08)}"/><path d="M${at(0, 0.86)}Q${at(0.3, 0.74)} ${at(0.6, 0.84)}T${at(1, 0.8)}V${height}H0Z" fill="${darken(colour, 0.18)}"/>${[0.06, 0.33, 0.71, 0.94].map(tuft).join('')}`
}

const home = (width: number, height: number, colour: string) =>
  `<path d="M0 ${height * 0.82}H${width}V${height}H0Z" fill="${darken(colour, 0.14)}"/><ellipse cx="${width / 2}" cy="${height * 0.93}" rx="${width * 0.42}" ry="${height * 0.055}" fill="${lighten(colour, 0.4)}"/>`

export const drawScene = ({
  width,
  height,
  colour,
  cast = [],
  things = [],
  place = 'garden',
}: Scene): string => {
  // With a colour the floor lies on the painted ground, at 564 of 600. Without one it drops to
  // 591, almost the lower edge, as there is no ground to show below.
  const floor = height * (colour ? 0.94 : 0.985)
  const backdrop = colour
    ? `<rect width="${width}" height="${height}" fill="${colour}"/>${paws(width, height, lighten(colour, 0.14))}${place === 'garden' ? garden(width, height, colour) : home(width, height, colour)}`
    : ''
  // The half width is 0.34 of the figure's height, not of the scene's width: a figure of 0.5 in a
  // scene 400 high gets 68.
  const shadow = (x: number, size: number) =>
    `<ellipse cx="${x * width}" cy="${floor}" rx="${size * height * 0.34}" ry="${size * height * 0.035}" fill="#000" opacity=".16"/>`
  return svg(
    width,
    height,
    backdrop +
      cast
        .map(
          ([animal, x, size, coat]) =>
            shadow(x, size) + standing(animal, x * width, floor, size * height, coat),
        )
        .join('') +
      things
        .map(([prop, x, size]) => shadow(x, size) + propAt(prop, x * width, floor, size * height))
        .join(''),
  )
}

/** A head in a round frame, for avatars and menu entries. */
export const drawAvatar = (animal: Animal, colour: string, coat = 0): string =>
  svg(
    400,
    400,
    `<clipPath id="round"><circle cx="200" cy="200" r="200"/></clipPath><g clip-path="url(#round)"><rect width="400" height="400" fill="${colour}"/><path d="M0 330Q200 270 400 330V400H0Z" fill="${darken(colour, 0.08)}"/>${headAt(animal, 200, 214, 300, coat)}</g>`,
  )

/** An animal's face alone, for a background of somebody else's. */
export const drawFace = (animal: Animal, coat = 0): string =>
  svg(400, 400, headAt(animal, 200, 204, 380, coat))

export const drawProp = (prop: Prop): string => svg(240, 240, propAt(prop, 120, 228, 216))

const paw = (x: number, y: number, size: number, fill: string) =>
  `<g transform="translate(${x} ${y}) scale(${size / 60})" fill="${fill}"><ellipse cy="14" rx="19" ry="15"/><ellipse cx="-22" cy="-4" rx="7" ry="10"/><ellipse cx="-8" cy="-16" rx="7" ry="11"/><ellipse cx="8" cy="-16" rx="7" ry="11"/><ellipse cx="22" cy="-4" rx="7" ry="10"/></g>`

/**
 * Without a tag the words move down from 104 to 122, to use the room that the second line leaves.
 */
export const drawLogo = (words: string, tag: string, colour: string): string =>
  svg(
    520,
    200,
    `${paw(70, 96, 100, colour)}${letter(words, { x: 140, y: tag ? 104 : 122, size: 74, maxWidth: 364, fill: colour, anchor: 'start' })}${tag ? letter(tag, { x: 142, y: 156, size: 44, maxWidth: 360, fill: '#5537CD', anchor: 'start', face: 'bold' }) : ''}`,
  )

/**
 * The letters turn dark only when main is exactly this cream code, capitals included; on other
 * colours they are white.
 */
export const drawBrandLogo = (name: string, colours: { main: string; accent: string }): string =>
  svg(
    400,
    400,
    `<circle cx="200" cy="200" r="200" fill="${colours.main}"/><circle cx="200" cy="200" r="184" fill="none" stroke="${colours.accent}" stroke-width="6"/>${paw(200, 104, 64, colours.accent)}${letterBlock(name, { x: 200, y: 232, size: 72, maxWidth: 316, maxLines: 2, fill: colours.main === '#F4E9D4' ? '#4A3A2C' : '#FFFFFF', leading: 1 })}<path d="M150 314Q200 330 250 314" stroke="${colours.accent}" stroke-width="8" fill="none" stroke-linecap="round"/>`,
  )
