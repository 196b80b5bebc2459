/** A long number as it is kept: papers, address books and the browsers that fill it in write it in groups. */
export const ungrouped = (text: string) => text.replace(/\s/g, '')
