import { columnOf, type SkeletonBox } from '@/components/design-system'

const row = (height: number, marginTop: number): SkeletonBox => ({
  width: '100%',
  alignItems: 'center',
  marginTop,
  children: [{ width: '90%', height }],
})

/** The title, the delivery and two lines, as grey boxes. */
export const basketSkeletonLayout: SkeletonBox[] = [
  {
    ...columnOf('form'),
    marginTop: 50,
    paddingHorizontal: 10,
    children: [row(50, 0), row(80, 70), row(80, 20), row(180, 40)],
  },
]
