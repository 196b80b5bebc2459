/** A club card shows its number in groups, and so it may be typed or pasted. */
export const asVipNumber = (text: string) => text.replace(/\D/g, '').slice(0, 16)
