import type { SheetAnswer, SheetId, SheetPayload } from '@/app/sheets'

export type ShowOptions<Id extends SheetId> =
  undefined extends SheetPayload<Id>
    ? [options?: { payload?: SheetPayload<Id> }]
    : [options: { payload: SheetPayload<Id> }]

/** The library behind the sheets, once it is drawn. */
export type SheetHost = {
  show: (id: SheetId, options?: { payload?: unknown }) => Promise<unknown>
  hide: (id: SheetId, options?: { payload?: unknown }) => Promise<unknown>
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

/** Shows and hides the app's bottom sheets. Which there are, and what each takes and answers, is in their table. */
export const SheetManager = {
  /** Settles when the sheet has closed, with the answer that its `hide` gave. */
  show: async <Id extends SheetId>(id: Id, ...[options]: ShowOptions<Id>) =>
    (await (await readyHost()).show(id, options)) as SheetAnswer<Id>,
  /** The payload becomes the sheet's answer. */
  hide: async <Id extends SheetId>(id: Id, options?: { payload?: SheetAnswer<Id> }) => {
    await (await host)?.hide(id, options)
  },
}
