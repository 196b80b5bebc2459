/** Product pictures share one canvas: 600 by 600, see-through, with a soft shadow on the ground. */
export const canvas = (content: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="600" viewBox="0 0 600 600"><defs>
<radialGradient id="ground"><stop offset="0" stop-color="#2A2A2A" stop-opacity=".34"/><stop offset=".6" stop-color="#2A2A2A" stop-opacity=".12"/><stop offset="1" stop-color="#2A2A2A" stop-opacity="0"/></radialGradient>
<linearGradient id="sheen"><stop offset="0" stop-color="#000" stop-opacity=".2"/><stop offset=".1" stop-color="#fff" stop-opacity=".22"/><stop offset=".24" stop-color="#fff" stop-opacity=".04"/><stop offset=".74" stop-color="#000" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".26"/></linearGradient>
<linearGradient id="metal"><stop offset="0" stop-color="#8E979E"/><stop offset=".18" stop-color="#F4F7F9"/><stop offset=".45" stop-color="#B9C2C8"/><stop offset=".72" stop-color="#E9EEF1"/><stop offset="1" stop-color="#7E878E"/></linearGradient>
<linearGradient id="down" x2="0" y2="1"><stop offset="0" stop-color="#fff" stop-opacity=".28"/><stop offset=".5" stop-color="#fff" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".2"/></linearGradient>
</defs>${content}</svg>`

/**
 * Belongs inside `canvas`, which defines the `ground` gradient that the fill refers to, and before
 * the product, so that the product is painted over its shadow. The default x is the middle of the
 * 600 wide canvas. The ellipse flattens with its width but stops at 26: a width of 280 gives radii
 * 140 and 20, and from 364 upwards only the horizontal radius grows.
 */
export const ground = (width: number, y = 556, x = 300): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${Math.min(26, width / 14)}" fill="url(#ground)"/>`
