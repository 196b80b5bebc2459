export type AlphabetSection<Name extends { name: string } = { name: string }> = {
  letter: string
  data: Name[]
}

/** Groups words under their first characters, in alphabetical order. Those that begin with a digit come last. */
export function groupWordsByLetter(words: string[]): AlphabetSection[] {
  const groups = new Map<string, { name: string }[]>()
  const numbers: { name: string }[] = []
  for (const name of [...new Set(words)].sort((a, b) => a.localeCompare(b))) {
    const [letter = ''] = name
    if (/\d/.test(letter)) {
      numbers.push({ name })
      continue
    }
    const group = groups.get(letter)
    if (group) group.push({ name })
    else groups.set(letter, [{ name }])
  }
  if (numbers.length > 0) {
    const signs = groups.get('#') ?? []
    groups.delete('#')
    groups.set('#', [...signs, ...numbers])
  }
  return [...groups].map(([letter, data]) => ({ letter, data }))
}
