import { useNavigation } from '@react-navigation/native'
import type { StyleProp, ViewStyle } from 'react-native'

import { CloseButton, colours, Text, View } from '@/components/design-system'
import { useTranslation } from '@/i18n/use-translation'

type ModalHeaderProps = { title: string; isBold?: boolean; style?: StyleProp<ViewStyle> }

/** The title row of a screen that opens as a sheet. */
export function ModalHeader({ title, isBold = true, style }: ModalHeaderProps) {
  const { t } = useTranslation()
  const { goBack } = useNavigation()
  return (
    <View
      row
      centerV
      justifyContent="space-between"
      paddingVertical="xl"
      paddingHorizontal="xxl"
      style={style}
    >
      <Text variant="subheading" bold={isBold} regular={!isBold} accessibilityRole="header">
        {title}
      </Text>
      <CloseButton
        color={colours.brand.dark.value}
        accessibilityLabel={t('Header.A11y.close')}
        onPress={goBack}
      />
    </View>
  )
}
