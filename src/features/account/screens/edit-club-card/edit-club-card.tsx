import { autofill } from '@/components/controlled-input/autofill'
import { ControlledInput } from '@/components/controlled-input/controlled-input'
import { Alert, Text } from '@/components/design-system'
import { FormScreen } from '@/components/form-screen/form-screen'
import { ScanMyVip } from '@/components/scan-my-vip/scan-my-vip'
import type { RouteOf } from '@/navigation/routes'
import { asVipNumber } from '@/validation/vip-number'

import { useEditClubCard } from './use-edit-club-card'

/** Links another club card to the account. */
export function EditMyVipClubCard({ route }: { route: RouteOf<'EditMyVipClubCardScreen'> }) {
  const { t, control, errorMessage, ...card } = useEditClubCard(route.params)
  const heading = (key: string) => (
    <Text variant="subheading" accessibilityRole="header">
      {t(`EditMyVipClubCard.${key}`)}
    </Text>
  )
  return (
    <FormScreen
      title={t('EditMyVipClubCard.title')}
      button={{ label: t('EditMyVipClubCard.saveButton'), onPress: card.save, loading: card.isSaving }}
      scrolling={{ ref: card.scrollViewRef }}
      testID="charity-lifelines-scrollview"
    >
      {errorMessage ? <Alert theme="warning" iconName="InfoOutline" label={errorMessage} /> : null}
      <Text>{t('EditMyVipClubCard.description')}</Text>
      {heading('personalDetailsSectionHeading')}
      <ControlledInput
        {...autofill.lastName}
        control={control}
        fieldName="lastName"
        label={t('EditMyVipClubCard.lastNameInputLabel')}
        required
        autoCapitalize="words"
      />
      <ControlledInput
        {...autofill.postcode}
        control={control}
        fieldName="postcode"
        label={t('EditMyVipClubCard.postcodeInputLabel')}
        required
        autoCapitalize="characters"
        returnKeyType="done"
      />
      {heading('vipCardSectionHeading')}
      <ControlledInput
        control={control}
        fieldName="vipNumber"
        label={t('EditMyVipClubCard.vipNumberInputLabel')}
        required
        keyboardType="phone-pad"
        returnKeyType="done"
        updateValue={asVipNumber}
      />
      <ScanMyVip onVipScanned={card.setVipNumber} />
    </FormScreen>
  )
}
