import { useEffect } from 'react'

import { useCharityForm } from './use-charity-form'
import { useVipCharityData } from './use-vip-charity-data'

/**
 * The form of a member's store and charity. A charity that was saved before can be changed but not taken away,
 * unless it is `alwaysOptional`.
 */
export const useVipCharitySettings = (onSubmitComplete?: () => Promise<void>, alwaysOptional = false) => {
  const data = useVipCharityData()
  const { preferredPetCareCentre, preferredCharity } = data
  const charityForm = useCharityForm({
    charityIsOptional: alwaysOptional || !preferredCharity,
    onSubmitComplete,
  })
  const { setValue, getValues } = charityForm.form

  // Each is filled in once, and never over what the member has typed.
  const storeId = preferredPetCareCentre?.locationId
  const storeName = preferredPetCareCentre?.name
  useEffect(() => {
    if (storeId && !getValues('store').name) setValue('store', { id: storeId, name: storeName })
  }, [storeId, storeName, setValue, getValues])

  const charityId = preferredCharity?.id
  const charityName = preferredCharity?.name
  useEffect(() => {
    if (charityId && !getValues('charity').name) setValue('charity', { id: charityId, name: charityName })
  }, [charityId, charityName, setValue, getValues])

  return { ...data, ...charityForm }
}
