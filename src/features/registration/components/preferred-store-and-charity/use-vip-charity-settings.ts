import { useCharityForm } from './use-charity-form'
import { useVipCharityData } from './use-vip-charity-data'

const choiceOf = ({ id, name }: { id?: string; name?: string } = {}) => ({ id, name })

/**
 * The form of a member's store and charity. A charity that was saved before can be changed but not taken away,
 * unless it is `alwaysOptional`.
 */
export const useVipCharitySettings = (onSubmitComplete?: () => Promise<void>, alwaysOptional = false) => {
  const data = useVipCharityData()
  const { preferredStore, preferredCharity } = data
  const charityForm = useCharityForm({
    saved: { store: choiceOf(preferredStore), charity: choiceOf(preferredCharity) },
    recordedStoreId: data.recordedStoreId,
    charityIsOptional: alwaysOptional || !preferredCharity,
    onSubmitComplete,
  })
  return { ...data, ...charityForm }
}
