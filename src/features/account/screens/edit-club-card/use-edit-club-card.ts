import { useRef } from 'react'
import { useForm } from 'react-hook-form'
import type { ScrollViewInstance } from 'react-native'

import { hasData, isGone } from '@/api/guards'
import { useSave } from '@/components/form-screen/use-save'
import { fetchBarcode } from '@/features/customer/accept-sign-in'
import { selectCustomerId } from '@/features/customer/customer-slice'
import { useUpdateVipAccountMutation } from '@/features/registration/club-api'
import { useTranslation } from '@/i18n/use-translation'
import type { AccountStackParams } from '@/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/store/hooks'
import { lastNameValidation, postcodeValidation, vipNumberValidation } from '@/validation/rules'
import { formResolver } from '@/validation/schemas'

const formSchema = {
  vipNumber: vipNumberValidation,
  lastName: lastNameValidation,
  postcode: postcodeValidation,
}

export const useEditClubCard = (defaultValues: AccountStackParams['EditMyVipClubCardScreen']) => {
  const { t } = useTranslation()
  const scrollViewRef = useRef<ScrollViewInstance>(null)
  const globalCustomerId = useAppSelector(selectCustomerId)
  const [updateVipAccount] = useUpdateVipAccountMutation()
  const dispatch = useAppDispatch()
  const form = useForm({ resolver: formResolver(formSchema), mode: 'onTouched', defaultValues })

  const { save, isSaving, error } = useSave({
    form,
    send: async (details) => {
      const result = await updateVipAccount(details)
      // The card that is shown in the stores is the new one from now on.
      if (hasData(result) && globalCustomerId) await dispatch(fetchBarcode(globalCustomerId))
      return result
    },
    saved: t('Account.alerts.editVipDetailsSuccess'),
    onFailed: (failure) => {
      scrollViewRef.current?.scrollTo({ y: 0, animated: true })
      return t(
        isGone(failure)
          ? 'EditMyVipClubCard.errors.incorrectVipDetailsError'
          : 'Account.alerts.editVipDetailsError',
      )
    },
  })
  return {
    t,
    control: form.control,
    save,
    isSaving,
    errorMessage: error,
    scrollViewRef,
    setVipNumber: (vipNumber: string) => form.setValue('vipNumber', vipNumber, { shouldDirty: true }),
  }
}
