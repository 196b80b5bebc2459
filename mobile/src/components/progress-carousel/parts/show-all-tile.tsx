import { colours } from '../../../tokens/colours'
import { snapStyles } from '../../../utilities/snap-styles'
import { Button } from '../../button/button'
import { View } from '../../view/view'

/** Ends the row; as high as the cards beside it. */
export const ShowAllTile = ({ label, onPress }: { label: string; onPress: (() => void) | undefined }) => (
  <View paddingHorizontal="md" style={snapStyles.end}>
    <Button
      variant="ghost"
      size="small"
      theme="black"
      label={label}
      iconName="ArrowRightOutline"
      iconOnRight
      iconProps={{ width: 18, height: 18 }}
      fullWidth={false}
      onPress={onPress}
      testID="progress-carousel-show-all-button"
      style={{
        flexGrow: 1,
        width: 130,
        minHeight: 100,
        borderRadius: 4,
        backgroundColor: colours.flavours['off-white'].value,
      }}
    />
  </View>
)
