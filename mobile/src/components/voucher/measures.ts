/** The height of a ticket, and of the offer card beside it. */
export const VOUCHER_HEIGHT = 164
/** The width of a ticket's side strips, which is the radius of its notches too. */
export const CUTOUT_SIZE = 24
export const BORDER_RADIUS = 12
