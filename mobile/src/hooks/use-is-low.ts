/** The app stands upright on phones. */
export const useIsLow = () => false
