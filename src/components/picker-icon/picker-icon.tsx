import { colours, Icon, View } from '@/components/design-system'

/** The chevron at the end of a picker's field, in a cell of its own. */
export const PickerIcon = ({ disabled = false }: { disabled?: boolean }) => (
  <View
    center
    testID="picker-icon-wrapper"
    style={{
      width: 48,
      height: 48,
      borderLeftWidth: 1,
      opacity: disabled ? 0.5 : 1,
      borderColor: colours.neutral[disabled ? 'smoke' : 'ash'].value,
    }}
  >
    <Icon name="ChevronDownOutline" width={14} />
  </View>
)
