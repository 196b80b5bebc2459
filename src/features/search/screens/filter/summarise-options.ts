import type { SearchFacetOption } from '@/api/contract/search'

const longest = 75

/** The chosen options' names on a line, and how many more there are. */
export const summariseOptions = (chosen: string[], options: SearchFacetOption[]) => {
  let text = ''
  let left = 0
  for (const value of chosen) {
    const name = options.find(
      (option) => option.value === value || option.value === value.replaceAll('+', ' '),
    )?.name
    const longer = text ? `${text}, ${name ?? ''}` : (name ?? '')
    if (longer.length <= longest) text = longer
    else left += 1
  }
  return left ? `${text} + ${left} more` : text
}
