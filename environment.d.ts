// Expo's types make every setting `any`; this puts the truth back.
declare namespace NodeJS {
  interface ProcessEnv {
    [name: string]: string | undefined
  }
}

declare module 'react-native-web/dist/modules/AssetRegistry' {
  /** Where the bundler put a picture of the app. */
  export const getAssetByID: (id: number) => { httpServerLocation: string; name: string; type: string }
}
