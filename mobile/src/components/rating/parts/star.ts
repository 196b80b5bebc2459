/** How the star that has this share of the score is drawn. */
export function star(share: number) {
  if (share >= 1) return { name: 'StarFill', testID: 'full star' } as const
  if (share >= 0.5) return { name: 'HalfStar', testID: 'half star' } as const
  return { name: 'StarOutline', testID: 'empty star' } as const
}

export type StarsProps = { rating: number; maxRating: number; color: string; size: number }
