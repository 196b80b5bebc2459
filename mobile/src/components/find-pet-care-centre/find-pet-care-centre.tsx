import { useNormalize } from '../../hooks/use-normalize'
import { Button } from '../button/button'
import { PawprintWithLogo } from '../icon/background-drawings'
import { Stack } from '../stack/stack'
import { Text } from '../text/text'
import { View } from '../view/view'

export type FindPetCareCentreProps = {
  heading?: string
  subtext?: string
  buttonLabel?: string
  onButtonPress?: () => void
  testID?: string
}

export function FindPetCareCentre({
  heading,
  subtext,
  buttonLabel,
  onButtonPress,
  testID,
}: FindPetCareCentreProps) {
  const normalize = useNormalize('width', 0.3)
  return (
    <View row testID={testID}>
      <PawprintWithLogo width={normalize(120)} height={normalize(129)} />
      <Stack flexS marginLeft="xxl" alignItems="flex-start" spacing="xl">
        <Text variant="caption" bold>
          {heading}
        </Text>
        <Text variant="caption" medium>
          {subtext}
        </Text>
        <Button size="small" fullWidth={false} label={buttonLabel} onPress={onButtonPress} />
      </Stack>
    </View>
  )
}
