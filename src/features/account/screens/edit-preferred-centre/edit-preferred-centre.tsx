import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'

import { DropdownField, Skeleton, type SkeletonBox } from '@/components/design-system'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useSave } from '@/components/form-screen/use-save'
import { useUpdatePreferredPetCareCentreMutation } from '@/features/customer/preferences-api'
import { useGetAllPetCareCentres } from '@/features/pet-care-centres/use-get-all-pet-care-centres'
import { useTranslation } from '@/i18n/use-translation'
import type { RouteOf } from '@/navigation/routes'

const skeleton: SkeletonBox[] = [
  { width: '100%', height: 32 },
  { width: '100%', height: 56, marginTop: 20 },
  { width: '100%', height: 56, marginTop: 12 },
]

type EditPreferredPetcareCentreProps = {
  route: RouteOf<'EditPreferredPetcareCentreScreen'>
}

/** One of the stores near the customer's home, as the one they like best. */
export function EditPreferredPetcareCentre({ route }: EditPreferredPetcareCentreProps) {
  const { t } = useTranslation()
  const { goBack } = useNavigation()
  const { formattedStores, isLoadingPetCareCentres, disableSubmit } = useGetAllPetCareCentres()
  const [updatePreferredPetCareCentre] = useUpdatePreferredPetCareCentreMutation()
  const [petCareCentreId, setPetCareCentreId] = useState(route.params?.preferredPetCareCentreId)
  const { save, isSaving } = useSave({
    send: () => updatePreferredPetCareCentre({ petCareCentreId: petCareCentreId ?? '' }),
    saved: t('Account.alerts.updatePreferredPetCareCentreSuccess'),
    failed: t('Account.alerts.updatePreferredPetCareCentreError'),
  })
  if (isLoadingPetCareCentres)
    return <Skeleton isLoading layout={skeleton} containerStyle={{ padding: 16, flex: 1 }} />
  return (
    <FormScreen
      title={t('EditPreferredPetcareCentre.title')}
      button={{
        label: t('EditPreferredPetcareCentre.button'),
        onPress: petCareCentreId ? save : goBack,
        loading: isSaving,
        disabled: disableSubmit,
      }}
    >
      <DropdownField
        testID="preferred-store-picker"
        label={t('CharityLifelines.chooseStoreControlLabel')}
        value={petCareCentreId}
        options={formattedStores}
        onValueChange={(id) => setPetCareCentreId(typeof id === 'string' ? id : undefined)}
      />
    </FormScreen>
  )
}
