/** Forms hold kilograms as typed, the server grams. Binary fractions would make 16100.000000000002 of 16.1 kg. */
export const gramsOf = (kilograms: string | undefined) => Number((Number(kilograms || 0) * 1000).toFixed(6))

export const kilogramsOf = (pet: { weight?: { grams: number } }) =>
  pet.weight ? String(pet.weight.grams / 1000) : undefined
