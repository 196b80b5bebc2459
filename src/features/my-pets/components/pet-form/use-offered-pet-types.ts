/*
 * Joins the backend's pet types with the editors' content, matching a type's name to an item's
 * title exactly. The item's image serves where a type has none of its own.
 */
import { useGetPetTypeContentQuery } from '@/features/content/content-api'
import { useGetPetTypesQuery } from '@/features/my-pets/pet-types-api'
import { useTraces } from '@/telemetry/use-traces'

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
  // While the editors' list is loading nothing is offered, or all kinds would show briefly before
  // it narrows them. Once loading is over, a list that is missing or matches nothing gives way to
  // all known kinds.
  const offered = listed?.length ? listed : content.isLoading ? [] : known
  const shown = only ? offered.filter(({ name }) => name === only) : offered
  useTraces(() => [
    types.data && `Pet type data from BE - ${JSON.stringify(types.data, null, 2)}`,
    content.data && `Pet type order data from BE - ${JSON.stringify(content.data, null, 2)}`,
    `Setting pet type display data to be ${JSON.stringify(shown, null, 2)}`,
  ])
  return {
    offered: shown,
    isLoading: types.isLoading || content.isLoading,
    hasNone: types.isError,
    // Fetches the types alone, since they are what `hasNone` reports on.
    reload: () => void types.refetch(),
  }
}
