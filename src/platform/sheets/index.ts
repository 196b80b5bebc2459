type ShowOptions = { payload?: object; onClose?: (result?: unknown) => void }
type HideOptions = { payload?: unknown }

/** The library behind the sheets, once it is drawn. */
export type SheetHost = {
  show: (id: string, options?: ShowOptions) => Promise<unknown>
  hide: (id: string, options?: HideOptions) => Promise<unknown>
}

let openHost: (() => Promise<SheetHost>) | undefined
let host: Promise<SheetHost> | undefined

/** The root of the app tells how the host is brought: its code loads when a first sheet is shown. */
export const setSheetHostOpener = (open: () => Promise<SheetHost>) => {
  openHost = open
}

const readyHost = () => {
  if (!openHost) return Promise.reject(new Error('The app has no place for sheets yet'))
  host ??= openHost().catch((error: unknown) => {
    host = undefined
    throw error
  })
  return host
}

/** Shows and hides the app's bottom sheets by id. */
export const SheetManager = {
  /** Settles when the sheet has closed, with the result that its `hide` gave. */
  show: async (id: string, options?: ShowOptions) => (await readyHost()).show(id, options),
  /** The payload becomes the sheet's result. */
  hide: async (id: string, options?: HideOptions) => (await host)?.hide(id, options),
}
