/** What is in it, as a small drawing in a box of 60 by 60. */
const marks = {
  chicken: `<path d="M14 12C26 0 48 10 48 28C48 40 38 46 30 42L20 52C22 58 14 60 13 55C6 57 4 49 10 48L20 36C10 30 8 18 14 12Z" fill="#C97A3A"/><path d="M20 14C28 8 40 14 42 24" stroke="#F1BE86" stroke-width="4" fill="none" stroke-linecap="round"/><path d="M23 38L12 49C5 50 7 56 13 55C14 60 21 57 19 52L30 42Z" fill="#FFF4E4"/>`,
  beef: `<path d="M8 30C6 12 26 4 42 10C58 16 58 34 46 42C36 48 30 54 20 52C10 50 9 40 8 30Z" fill="#C8423E"/><path d="M14 30C13 18 27 11 40 16C51 21 50 32 42 37C33 42 28 47 21 45C15 43 14 36 14 30Z" fill="#E4716A"/><circle cx="28" cy="27" r="6" fill="#FFF0E6"/><path d="M37 24Q41 27 38 32" stroke="#FFF0E6" stroke-width="3" fill="none" stroke-linecap="round"/>`,
  fish: `<path d="M4 30C14 14 34 14 44 28L56 18V42L44 32C34 46 14 46 4 30Z" fill="#5B9BC8"/><path d="M8 32C18 42 32 42 42 32" fill="#CFE6F4"/><circle cx="15" cy="27" r="3" fill="#223"/><path d="M24 20Q29 30 24 40" stroke="#3B7AA8" stroke-width="2.6" fill="none"/>`,
  salmon: `<path d="M4 30C14 14 34 14 44 28L56 18V42L44 32C34 46 14 46 4 30Z" fill="#EC7C62"/><path d="M8 32C18 42 32 42 42 32" fill="#FFD9CC"/><circle cx="15" cy="27" r="3" fill="#322"/><path d="M24 20Q29 30 24 40" stroke="#C9573F" stroke-width="2.6" fill="none"/>`,
  lamb: `<path d="M12 26C8 16 18 10 24 14C28 6 40 8 42 15C52 13 54 25 47 29C50 38 40 42 36 39H22C14 42 7 34 12 26Z" fill="#F5EBDD"/><circle cx="14" cy="26" r="8" fill="#5C4A42"/><path d="M20 40V50M26 41V50M36 41V50M42 39V50" stroke="#5C4A42" stroke-width="4" stroke-linecap="round"/><circle cx="12" cy="24" r="1.6" fill="#fff"/>`,
  duck: `<path d="M18 16C18 6 34 6 34 18C34 26 28 28 34 32C44 34 50 30 56 24C56 42 46 52 30 52C14 52 8 42 12 32C14 26 18 24 18 16Z" fill="#E9B949"/><path d="M18 15L6 18L18 22Z" fill="#E4772E"/><circle cx="24" cy="15" r="2.4" fill="#322"/>`,
  vegetable: `<path d="M40 20C30 18 12 42 8 54C20 50 44 34 42 24Z" fill="#EF8A35"/><path d="M30 28L35 33M22 37L27 41" stroke="#C96518" stroke-width="2.6" stroke-linecap="round"/><path d="M40 22C36 12 40 6 44 6C45 12 45 14 44 18C50 10 56 12 56 15C53 19 48 20 46 22C52 22 55 25 54 28C48 29 44 27 40 22Z" fill="#5FA544"/>`,
  hay: `<path d="M30 54C28 38 20 24 10 14M30 54C30 34 30 20 30 6M30 54C32 38 40 24 50 14M30 54C24 46 14 38 6 34M30 54C36 46 46 38 54 34" stroke="#7FA93B" stroke-width="4" fill="none" stroke-linecap="round"/><path d="M20 42H40L38 50H22Z" fill="#C9973F"/>`,
  fruit: `<path d="M30 18C44 8 56 20 52 36C49 48 40 56 30 51C20 56 11 48 8 36C4 20 16 8 30 18Z" fill="#DB4C42"/><path d="M14 30C14 23 18 20 23 21" stroke="#F7A79C" stroke-width="4" fill="none" stroke-linecap="round"/><path d="M30 18C30 11 33 7 37 5" stroke="#6B4A2E" stroke-width="3.4" fill="none" stroke-linecap="round"/><path d="M32 12C24 12 19 8 18 3C26 2 31 5 32 12Z" fill="#67A845"/>`,
  seeds: `<path d="M16 8C26 14 28 28 20 36C10 32 8 18 16 8ZM42 10C50 20 48 34 38 38C30 30 32 16 42 10ZM26 34C36 38 40 48 34 56C24 54 20 44 26 34Z" fill="#4B3F38"/><path d="M16 13C18 20 19 27 19 32M41 15C39 22 37 29 37 34M28 39C31 44 33 49 33 53" stroke="#F1E4CC" stroke-width="2.4" fill="none" stroke-linecap="round"/>`,
  insect: `<path d="M30 12C44 12 48 28 44 42C41 52 35 55 30 55C25 55 19 52 16 42C12 28 16 12 30 12Z" fill="#6C9A45"/><path d="M30 12V55M16 30H44" stroke="#4C7430" stroke-width="2.6"/><path d="M24 12L18 4M36 12L42 4" stroke="#4C7430" stroke-width="3" stroke-linecap="round"/>`,
  drop: `<path d="M30 5C42 22 48 30 48 39C48 49 40 56 30 56C20 56 12 49 12 39C12 30 18 22 30 5Z" fill="#3FA7D6"/><path d="M21 40C21 46 25 49 30 49" stroke="#fff" stroke-width="4" fill="none" stroke-linecap="round"/>`,
  shield: `<path d="M30 5L52 13C52 34 46 48 30 56C14 48 8 34 8 13Z" fill="#2BA876"/><path d="M19 30L27 38L42 22" stroke="#fff" stroke-width="6" fill="none" stroke-linecap="round" stroke-linejoin="round"/>`,
  leaf: `<path d="M8 50C4 22 24 6 54 8C56 36 38 56 14 46Z" fill="#63AC4B"/><path d="M8 54C18 38 30 26 44 18" stroke="#E3F2D4" stroke-width="3.4" fill="none" stroke-linecap="round"/>`,
  tooth: `<path d="M14 10C22 6 26 12 30 12C34 12 38 6 46 10C56 16 50 32 46 38C43 44 43 56 38 56C33 56 35 42 30 42C25 42 27 56 22 56C17 56 17 44 14 38C10 32 4 16 14 10Z" fill="#fff" stroke="#7FC4DA" stroke-width="3"/>`,
}

/**
 * The names come from the keys of the drawings, so adding or removing a drawing changes the type
 * by itself, and a misspelt name fails at compile time instead of printing undefined into the
 * picture. A new drawing has to keep to coordinates from 0 to 60, since nothing clips it and the
 * scaling below counts on that size. The colours are fixed inside each drawing and do not follow
 * the tint of a pack. None of the drawings defines an id, so the same one can appear several times
 * in one picture without clashing.
 */
export type FlavourMark = keyof typeof marks

/**
 * Gives a fragment to be placed inside an svg element, with x and y as the centre and size as the
 * width of the white disc. The drawing takes 0.66 of that width, and moving it back by 0.33 each
 * way centres it. With size 100 at 200, 300 the disc has radius 50, the drawing starts at 167, 267
 * and its scale is 1.1, so 60 units become 66. The corners of the box lie about 0.47 of the size
 * from the centre, just within the disc's 0.5; a larger share would let corners stick out. The
 * disc comes first so that the drawing lies on top.
 */
export const flavourMark = (name: FlavourMark, x: number, y: number, size: number): string =>
  `<circle cx="${x}" cy="${y}" r="${size / 2}" fill="#fff"/><g transform="translate(${x - size * 0.33} ${y - size * 0.33}) scale(${(size * 0.66) / 60})">${marks[name]}</g>`
