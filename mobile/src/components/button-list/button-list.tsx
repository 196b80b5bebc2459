import { ScrollView } from 'react-native'

import { useFitsInRow } from '../../hooks/use-fits-in-row'
import { colours } from '../../tokens/colours'
import { spacing } from '../../tokens/spacing'
import { Button } from '../button/button'
import { ProgressBar } from '../progress-bar/progress-bar'
import { Stack } from '../stack/stack'
import { View } from '../view/view'
import { useButtonList } from './hooks/use-button-list'

export type ButtonListProps = {
  /** Labels are unique within the list. */
  buttonList: { label: string; onPress?: () => void }[]
  hideProgressBar?: boolean
}

/** A row of buttons to scroll through, with a bar that shows how far. */
export function ButtonList({ buttonList, hideProgressBar = false }: ButtonListProps) {
  const { currentIndex, onScroll } = useButtonList({ buttonList })
  const { fits, whenMeasured } = useFitsInRow()
  return (
    <Stack column="shop" spacing="lg" paddingVertical="lg">
      <ScrollView
        horizontal
        testID="button-list-scrollview"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={20}
        onScroll={onScroll}
        {...whenMeasured}
        contentContainerStyle={{ paddingHorizontal: spacing.lg }}
      >
        <Stack horizontal spacing="lg">
          {buttonList.map(({ label, onPress }) => (
            <Button
              key={label}
              variant="outlined"
              theme="brandDark"
              fullWidth={false}
              label={label}
              onPress={onPress}
            />
          ))}
        </Stack>
      </ScrollView>
      {hideProgressBar || fits ? null : (
        <View paddingHorizontal="lg" paddingVertical="sm">
          <ProgressBar
            mode="steps"
            accessibilityLabel="Place in the row"
            color={colours.neutral.silver.value}
            steps={buttonList.length}
            currentStep={currentIndex + 1}
          />
        </View>
      )}
    </Stack>
  )
}
