export const iosKeyChainOptions = { service: '', key: 'com.Tovenwick.VIPuserType' }

/** There was no previous app in the browser. */
export const readUserType: undefined | (() => Promise<string | null | undefined>) = undefined
