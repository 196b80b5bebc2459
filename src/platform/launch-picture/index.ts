/** Phones take their launch screen away by themselves. */
export const removeLaunchPicture = () => undefined
