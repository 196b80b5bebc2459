/** Stands in for two store cards. */
export const clickAndCollectSkeletonLayout = [
  { width: '100%', height: 100 },
  { width: '100%', height: 100, marginTop: 16 },
] as const satisfies object[]
