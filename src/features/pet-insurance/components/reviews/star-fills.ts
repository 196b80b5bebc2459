/** How full each star of a row is, from 0 to 1. The score never goes beyond the row. */
export const starFills = (rating: number, maxRating: number) =>
  Array.from({ length: Math.max(0, Math.round(maxRating)) }, (_, index) =>
    Math.min(1, Math.max(0, rating - index)),
  )
