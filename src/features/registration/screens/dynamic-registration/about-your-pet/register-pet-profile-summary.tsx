import type { CustomerPet } from '@/api/contract/customers'
import { Alert, AnimatedView, animationStyles, Button, Stack, Text } from '@/components/design-system'
import { PetTile } from '@/features/my-pets/components/pet-tile/pet-tile'
import { useTranslation } from '@/i18n/use-translation'

type RegisterPetProfileSummaryProps = {
  pets: CustomerPet[]
  showsCreatedAlert: boolean
  isVipLinking: boolean
  navigateToAddPet: () => void
  onContinue: () => void
  isCompleting: boolean
}

const Success = ({ label }: { label: string }) => (
  <AnimatedView {...animationStyles.fromLeft} style={{ width: '100%' }}>
    <Alert theme="success" iconName="TickCircleFill" label={label} />
  </AnimatedView>
)

export function RegisterPetProfileSummary({ pets, onContinue, ...summary }: RegisterPetProfileSummaryProps) {
  const { t } = useTranslation()
  return (
    <Stack spacing="xxl">
      <Stack spacing="sm">
        <Text type="brand" variant="heading_3" textAlign="center" accessibilityRole="header">
          {t('AddPetProfile.title')}
        </Text>
        <Text textAlign="center" testID="header-summary-subheading">
          {t('AddPetProfile.subtitle')}
        </Text>
      </Stack>
      {summary.showsCreatedAlert ? <Success label={t('Account.alerts.petProfileCreated')} /> : null}
      {summary.isVipLinking ? <Success label={t('MarketingConsent.successfulVIPLink')} /> : null}
      <Stack spacing="md">
        <Text variant="subheading" medium accessibilityRole="header">
          {t('Registration.RegisterPetProfileSummary.header')}
        </Text>
        {pets.map((pet) => (
          <PetTile key={pet.globalPetId} pet={pet} />
        ))}
        {pets.length === 0 ? <Text>{t('RegisterPetProfileSummary.noPets')}</Text> : null}
        <Text variant="legal" light>
          {t('RegisterPetProfileSummary.removeDisclaimer')}
        </Text>
      </Stack>
      <Stack spacing="md">
        <Text variant="subheading" medium accessibilityRole="header">
          {t('AddPetProfile.addMoreHeader')}
        </Text>
        <Text light>{t('AddPetProfile.addMoreDescription')}</Text>
        <Button
          variant="outlined"
          iconName="PlusCircleFill"
          iconOnRight
          label={t('AddPetProfile.addPetProfile')}
          onPress={summary.navigateToAddPet}
          testID="navigate-to-add-pet-button"
        />
      </Stack>
      <Button
        label={t('Common.continue')}
        disabled={pets.length === 0}
        loading={summary.isCompleting}
        onPress={onContinue}
      />
    </Stack>
  )
}
