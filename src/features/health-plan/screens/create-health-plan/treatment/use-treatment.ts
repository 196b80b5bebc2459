import { useNavigation } from '@react-navigation/native'
import { useForm } from 'react-hook-form'
import { boolean } from 'yup'

import { useToast } from '@/components/design-system'
import { useOneAtATime } from '@/components/use-one-at-a-time'
import { useAddToBasketMutation } from '@/features/basket/basket-api'
import { setTemporaryGlobalPetId } from '@/features/my-pets/guest-pets-slice'
import { useGetProductByIdQuery } from '@/features/product/product-api'
import { i18n } from '@/i18n/i18n'
import { useTranslation } from '@/i18n/use-translation'
import { useOpen } from '@/navigation/open'
import type { HealthPlanProduct } from '@/navigation/routes'
import { openSheet } from '@/navigation/ways-out'
import { useAppDispatch } from '@/store/hooks'
import { formResolver } from '@/validation/schemas'

import type { StagedPet } from '../use-create-health-plan'

export type TreatmentStep = {
  product: HealthPlanProduct
  pet: StagedPet
  /** "MM/YYYY", or empty. */
  lastTreatmentDate: string
}

const resolver = formResolver({
  agreedTerms: boolean()
    .defined()
    .test('agreed', i18n.later('CreateHealthPlan.SafetyInformation')('errorMessage'), Boolean),
})

export const useTreatment = ({ product, pet, lastTreatmentDate }: TreatmentStep) => {
  const { t } = useTranslation()
  const toast = useToast()
  const dispatch = useAppDispatch()
  const open = useOpen()
  const { isFocused } = useNavigation()
  const { data } = useGetProductByIdQuery(product.baseProductId)
  const [add] = useAddToBasketMutation()
  const form = useForm({ resolver, defaultValues: { agreedTerms: false } })
  const { baseProductId, productId } = product
  const { globalPetId, name: petName } = pet

  /** The plan is set up: there is no way back into it. */
  const onClose = () => {
    if (isFocused()) open.instead('Basket')
  }

  const [addToBasket, isAdding] = useOneAtATime(
    form.handleSubmit(async () => {
      const added = await add({
        baseProductId,
        productId,
        quantity: 1,
        frequency: 1,
        frequencyType: 'Months',
        subscriptionType: 'HealthPlan',
        subscriptionMetadata: globalPetId ? { globalPetId, petName } : undefined,
        lastTreatmentDate,
      })
      if (!added.data) return toast.show({ message: t('Common.errors.generic'), variant: 'error' })
      dispatch(setTemporaryGlobalPetId(undefined))
      const { basketItemId } = added.data
      const payload = { basketItemId, selectedQuantity: 1, isHealthPlan: true, onClose }
      return openSheet('mini-basket-sheet', { payload })
    }),
  )

  const variant = data?.products.find(({ id }) => id === productId)
  return {
    variant,
    imageUrl: variant?.imageUrls?.[0] ?? data?.imageUrls[0] ?? '',
    control: form.control,
    addToBasket: () => void addToBasket(),
    isAdding,
  }
}
