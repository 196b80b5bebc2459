import { useGetPetCentreQuery } from '@/features/pet-care-centres/pet-care-centres-api'

export type StoreDetailsPayload = { storeId: string }

export const useStoreDetails = ({ storeId }: StoreDetailsPayload) => {
  const { currentData: store } = useGetPetCentreQuery(storeId)
  return { store }
}
