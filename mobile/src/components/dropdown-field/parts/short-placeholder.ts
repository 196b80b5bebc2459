const longest = 33
const kept = 29

/** Cuts a placeholder that the field has no room for. */
export function shortPlaceholder(placeholder: string) {
  if (placeholder.length <= longest) return placeholder
  // oxlint-disable-next-line no-console -- tells the developer who wrote the text
  console.warn('Long placeholder detected, we have used ellipsis')
  return `${placeholder.slice(0, kept)}...`
}
