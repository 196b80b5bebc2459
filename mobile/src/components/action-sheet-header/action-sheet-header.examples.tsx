import { colours } from '../../tokens/colours'
import { ActionSheetHeader } from './action-sheet-header'

const header = (name: string, props: Omit<Parameters<typeof ActionSheetHeader>[0], 'id'>) => ({
  name,
  element: <ActionSheetHeader id="gallery-sheet" {...props} />,
})

export default [
  header('with a cross', { title: 'Check availability' }),
  header('brand, icon, colour', {
    title: 'Your club card',
    type: 'brand',
    fontWeight: 'bold',
    color: colours.brand.dark.value,
    leftIconName: 'CardOutline',
  }),
  header('long title, no cross', {
    title: 'Before you go on, please accept the new terms of the club',
    showCloseButton: false,
  }),
]
