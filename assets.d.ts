declare module '*.png' {
  const image: number
  export default image
}
declare module '*.svg' {
  const image: number
  export default image
}
declare module '*.css'
declare module '*.ttf'
declare module '*.wasm'
declare module '*.woff2' {
  const address: string
  export default address
}
