/*
 * Holds the shapes and sizes of the logos and backgrounds needed first, and the bare sizes of
 * those whose shapes load later. `Icon` merges both tables into its map and builds each view box
 * from the width and height given here, so a path has to be written in the units of its own entry.
 * `word` places the outlined `tovenwick` in two of the logos: with 30, 18.2 and 23, the outline's
 * point (500, 0) is scaled by 0.23 and lands at (145, 18.2), inside the box of 153 by 24.
 */
import { word, type Shape } from './shapes'

/**
 * `satisfies` checks the entries of `drawings` against this type but keeps their exact keys, from
 * which `IconName` is built; a plain record annotation would let any string through as a name. The
 * order of `shapes` matters: in `TovenwickLogoLandscape` the white shape follows the green circle
 * and would be hidden beneath it the other way round. A name belongs in one table only, since
 * `Icon` spreads `lateBoxes` last and an entry there would replace the one with shapes. A box in
 * `lateBoxes` must match the units of the shapes that arrive later.
 */
type Drawing = { width: number; height: number; shapes: readonly Shape[] }

/** The name, outlined from Nunito at a size of 100. */
// prettier-ignore
export const tovenwick = 'M31 1q-7 0-12-2-5-3-8-7-2-5-2-12l0-16-3 0q-4 0-5-2-2-2-2-5 0-3 2-5 1-1 5-1l3 0 0-6q0-5 2-7 3-2 7-2 4 0 6 2 3 2 3 7l0 6 8 0q3 0 5 1 2 2 2 5 0 3-2 5-2 2-5 2l-8 0 0 16q0 3 2 5 1 2 5 2 2 0 3-1 1 0 2 0 2 0 3 1 1 1 1 5 0 3-1 5-1 2-3 3-2 0-4 1-3 0-4 0zM73 1q-9 0-15-3-6-3-9-9-3-6-3-14 0-6 1-10 2-5 6-8 3-4 9-6 4-1 11-1 8 0 14 3 6 3 9 9 4 5 4 13 0 6-2 11-2 5-6 8-3 4-8 5-5 2-11 2zM73-12q2 0 5-1 2-2 3-4 1-3 1-8 0-6-3-9-2-3-6-3-3 0-5 1-2 1-3 4-2 3-2 7 0 7 3 10 3 3 7 3zM130 1q-4 0-6-2-3-2-4-5l-14-33q-2-3-1-5 0-3 2-5 2-1 6-1 3 0 5 1 2 2 4 6l10 26-3 0 10-26q2-4 4-6 2-1 5-1 3 0 5 1 2 2 2 5 1 2-1 5l-14 33q-2 4-4 5-3 2-6 2zM189 1q-9 0-16-3-6-3-10-9-3-6-3-14 0-7 3-13 4-6 9-9 6-3 14-3 5 0 10 1 4 2 8 6 3 3 4 8 2 4 2 10 0 2-1 3-1 1-4 1l-30 0 0-8 22 0-2 1q0-4-1-6-1-2-3-4-1-1-4-1-3 0-6 2-2 1-3 4-1 3-1 7l0 1q0 7 3 10 3 3 10 3 2 0 5-1 2 0 5-1 3-1 4 0 2 0 3 2 1 1 2 3 0 2-1 4-1 2-4 3-3 2-7 2-4 1-8 1zM226 1q-4 0-6-2-2-3-2-7l0-33q0-5 2-7 2-2 6-2 5 0 7 2 2 2 2 7l0 5-1-5q2-4 7-7 4-2 10-2 6 0 10 2 3 2 5 7 2 5 2 12l0 21q0 4-2 7-2 2-7 2-4 0-6-2-3-3-3-7l0-20q0-5-1-7-2-2-5-2-4 0-6 3-2 2-2 7l0 19q0 9-10 9zM300 1q-4 0-6-2-3-1-4-5l-14-33q-1-3-1-5 1-3 3-5 2-1 5-1 3 0 5 1 2 2 4 6l10 25-2 0 10-27q1-3 2-4 2-1 5-1 3 0 5 1 1 1 2 4l10 27-2 0 10-26q2-3 4-5 2-1 4-1 4 0 6 2 2 1 2 4 0 2-1 5l-14 33q-1 4-4 5-2 2-6 2-3 0-6-2-2-1-3-5l-12-28 8 0-11 28q-1 3-3 5-3 2-6 2zM374 1q-4 0-7-3-2-2-2-7l0-31q0-5 2-8 3-2 7-2 4 0 7 2 2 3 2 8l0 31q0 5-2 7-3 3-7 3zM374-57q-5 0-7-2-3-3-3-7 0-4 3-6 2-2 7-2 5 0 7 2 3 2 3 6 0 4-3 7-2 2-7 2zM418 1q-8 0-14-3-6-3-10-9-3-6-3-14 0-6 2-10 2-5 5-9 4-3 9-5 5-1 11-1 3 0 6 0 4 1 7 2 2 1 3 3 1 2 1 4 0 2-1 4-1 1-3 2-2 1-4 0-2-1-3-2-2 0-4 0-2 0-5 1-2 1-3 2-1 2-2 4-1 2-1 5 0 6 3 9 3 4 8 4 2 0 4-1 1 0 3-1 2-1 4 0 2 0 3 2 1 2 1 4 0 2-1 4-1 2-3 2-3 2-7 3-3 0-6 0zM450 1q-4 0-6-2-2-3-2-7l0-54q0-5 2-7 2-2 6-2 5 0 7 2 2 2 2 7l0 33 1 0 12-15q2-3 4-5 3-1 6-1 4 0 6 2 2 2 2 4 0 3-2 6l-13 15 0-6 15 19q2 2 1 5 0 3-2 4-2 2-6 2-4 0-6-2-2-1-5-4l-12-15-1 0 0 12q0 9-9 9zM40.9 -50.2a6.8 9.5 -22 1 0 12.6 -5.1a6.8 9.5 -22 1 0 -12.6 5.1zM56 -64.4a7.3 10.5 -8 1 0 14.4 -2a7.3 10.5 -8 1 0 -14.4 2zM75 -66.5a7.3 10.5 8 1 0 14.4 2a7.3 10.5 8 1 0 -14.4 -2zM91.8 -55.3a6.8 9.5 22 1 0 12.6 5.1a6.8 9.5 22 1 0 -12.6 -5.1z'

/** The logos and background shapes of the first screens. */
// prettier-ignore
export const drawings = {
  TovenwickOnlyLogo: { width: 80, height: 32, shapes: [
    { standard: '#00AA28', ...word(tovenwick, 1.2, 22.5, 15.7) },
  ] },
  TovenwickLogoLandscape: { width: 153, height: 24, shapes: [
    { standard: '#00AA28', d: 'M0 12a12 12 0 1 0 24 0a12 12 0 1 0 -24 0z' },
    { fill: '#FFFFFF', d: 'M12 10.9c2.4 0 4.8 2.6 4.8 4.8c0 1.7 -1.3 2.4 -2.6 2.4c-0.9 0 -1.4 -0.4 -2.2 -0.4s-1.3 0.4 -2.2 0.4c-1.3 0 -2.6 -0.8 -2.6 -2.4c0 -2.2 2.3 -4.8 4.8 -4.8zM5 11.2a1.4 1.9 -22 1 0 2.5 -1a1.4 1.9 -22 1 0 -2.5 1zM8.2 7.6a1.5 2.2 -8 1 0 3 -0.4a1.5 2.2 -8 1 0 -3 0.4zM12.8 7.2a1.5 2.2 8 1 0 3 0.4a1.5 2.2 8 1 0 -3 -0.4zM16.5 10.2a1.4 1.9 22 1 0 2.5 1a1.4 1.9 22 1 0 -2.5 -1z' },
    { standard: '#00AA28', ...word(tovenwick, 30, 18.2, 23) },
  ] },
  GuitarPick: { width: 200, height: 200, shapes: [
    { standard: '#F0E6DC', d: 'M100 8C150 8 192 26 192 62C192 108 138 192 100 192S8 108 8 62C8 26 50 8 100 8z' },
  ] },
  ProductHighlightBackground: { width: 64, height: 64, shapes: [
    { standard: '#00AA28', d: 'M32 2C47 0 62 12 62 30S50 63 31 62 1 49 2 31 16 4 32 2z' },
  ] },
  BackgroundCurve0Deg: { width: 375, height: 48, shapes: [
    { standard: '#00AA28', d: 'M0 48V30C70 8 150-2 232 1c56 2 104 12 143 28v19z' },
  ] },
  BackgroundCurve180Deg: { width: 375, height: 48, shapes: [
    { standard: '#00AA28', d: 'M375 0v18C305 40 225 50 143 47 87 45 39 35 0 19V0z' },
  ] },
  BackgroundCurve90Deg: { width: 49, height: 376, shapes: [
    { standard: '#00AA28', d: 'M0 0h18c23 70 33 150 30 232-2 56-12 104-29 144H0z' },
  ] },
  BackgroundCurve270Deg: { width: 49, height: 376, shapes: [
    { standard: '#00AA28', d: 'M49 376H31C8 306-2 226 1 144 3 88 13 40 30 0h19z' },
  ] },
  BackgroundCurveSymmetrical: { width: 200, height: 200, shapes: [
    { standard: '#F0E6DC', d: 'M100 0c70 0 100 44 100 100s-30 100-100 100S0 156 0 100 30 0 100 0z' },
  ] },
} satisfies Record<string, Drawing>

/** The boxes of the drawings that load when first shown. */
export const lateBoxes = {
  TovenwickLogoStacked: { width: 72, height: 48 },
  TovenwickClubLogoAndTag: { width: 170, height: 72 },
  TovenwickGrooming: { width: 72, height: 48 },
  TovenwickAndPetplan: { width: 190, height: 24 },
  PetplanLogo: { width: 72, height: 24 },
  VeltanoLogoDarkHorizontal: { width: 120, height: 40 },
  VeltanoLogoLightHorizontal: { width: 120, height: 40 },
  Visa: { width: 48, height: 32 },
  MasterCard: { width: 48, height: 32 },
  AmericanExpress: { width: 48, height: 32 },
  PayPal: { width: 48, height: 32 },
  PayPalButton: { width: 60, height: 18 },
  DirectDebit: { width: 48, height: 32 },
  TailDivider: { width: 375, height: 24 },
  PawprintWithLogo: { width: 120, height: 129 },
}
