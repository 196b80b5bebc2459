const row = (marginTop: number, height: number, width: `${number}%` = '80%') => ({
  width: '100%' as const,
  marginTop,
  alignItems: 'center' as const,
  children: [{ width, height }],
})

export const orderConfirmationSkeletonLayout = [
  { children: [row(30, 40), row(20, 40, '70%'), row(20, 60), row(20, 90), row(20, 40)] },
]
