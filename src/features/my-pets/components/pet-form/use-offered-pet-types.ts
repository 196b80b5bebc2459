import { useGetPetTypeContentQuery } from '@/features/content/content-api'
import { useGetPetTypesQuery } from '@/features/customer/account-api'

/** The kinds of pet in the editors' order, and only those that they list. Without their list, all that there are. */
export const useOfferedPetTypes = (only?: string) => {
  const types = useGetPetTypesQuery()
  const content = useGetPetTypeContentQuery()
  const known = types.data?.petTypes ?? []
  const items = content.data?.items
  const listed = items?.flatMap(({ title, image }) => {
    const type = known.find(({ name }) => name === title)
    return type ? [{ ...type, image: type.image || image }] : []
  })
  const offered = listed?.length ? listed : content.isLoading ? [] : known
  return {
    offered: only ? offered.filter(({ name }) => name === only) : offered,
    isLoading: types.isLoading || content.isLoading,
    hasNone: types.isError,
    reload: () => void types.refetch(),
  }
}
