// Expo's types make every setting `any`; this puts the truth back.
declare namespace NodeJS {
  interface ProcessEnv {
    [name: string]: string | undefined
  }
}
