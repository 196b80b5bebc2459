import { useRef } from 'react'
import type { ScrollViewInstance } from 'react-native'

import { Skeleton, useToast, type SkeletonBox } from '@/components/design-system'
import { FormScreen } from '@/components/form-screen/form-screen'
import { useSave } from '@/components/form-screen/use-save'
import { StoreAndCharityFields } from '@/features/registration/components/preferred-store-and-charity/store-and-charity-fields'
import { useVipCharitySettings } from '@/features/registration/components/preferred-store-and-charity/use-vip-charity-settings'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'

const editMyVipSkeleton: SkeletonBox[] = [380, 24, 56, 24, 56, 56].map((height, index) => ({
  width: '100%',
  height,
  marginTop: index && 16,
}))

/** The store and the charity that a member of the club has chosen. */
export function EditMyVipCharity() {
  const { t } = useTranslation()
  const toast = useToast()
  const open = useOpen()
  const scrollViewRef = useRef<ScrollViewInstance>(null)
  const settings = useVipCharitySettings()
  const { save, isSaving } = useSave({
    form: settings.form,
    send: async () => {
      await settings.submitForm()
      return { data: true }
    },
    onSaved: () => {
      toast.show({ message: t('CharityLifelines.settings.updateSuccess'), variant: 'success' })
      open('AccountSelectorScreen')
    },
    onFailed: () => {
      toast.show({ message: t('CharityLifelines.settings.updateError'), variant: 'error' })
      return undefined
    },
    onInvalid: ({ store }) => {
      if (store) scrollViewRef.current?.scrollTo({ y: 0, animated: true })
    },
  })
  if (settings.isInitialising)
    return <Skeleton isLoading layout={editMyVipSkeleton} containerStyle={{ flex: 1, padding: 16 }} />
  return (
    <FormScreen
      button={{
        label: t('Common.update'),
        accessibilityLabel: t('CharityLifelines.a11y.continue'),
        onPress: save,
        loading: isSaving,
      }}
      // Each field opens a list below itself.
      scrolling={{ ref: scrollViewRef, verticalOffset: 220 }}
      testID="edit-my-vip-charity"
    >
      <StoreAndCharityFields settings={settings} />
    </FormScreen>
  )
}
