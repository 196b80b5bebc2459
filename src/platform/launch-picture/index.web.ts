/** The page has it behind the app, so that something is seen before there is anything else. */
export const removeLaunchPicture = () => document.getElementById('launch')?.remove()
