declare module '*.png'
declare module '*.svg'
declare module '*.css'
declare module '*.ttf'
declare module '*.wasm'
declare module '*.woff2' {
  const address: string
  export default address
}
