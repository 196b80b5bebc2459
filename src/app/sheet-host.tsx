import { useEffect } from 'react'
import type { ComponentType } from 'react'
import { registerSheet, SheetManager, SheetProvider } from 'react-native-actions-sheet'

import type { SheetHost as Host } from '@/platform/sheets'

import { sheets } from './sheets'
import type { SheetProps } from './sheets'

const loaded = new Map<string, ComponentType<SheetProps>>()

for (const id of Object.keys(sheets)) {
  registerSheet(id, function RegisteredSheet(props: SheetProps) {
    const Sheet = loaded.get(id)
    return Sheet ? <Sheet {...props} /> : null
  })
}

/** The library knows payloads only by a global table of types; ours are checked where a sheet reads them. */
const library = SheetManager as unknown as Host

const host: Host = {
  // The library opens a sheet in the moment it is drawn, so its code must be there before.
  show: async (id, options) => {
    const load = Object.hasOwn(sheets, id) ? sheets[id as keyof typeof sheets] : undefined
    if (!load) throw new Error(`There is no sheet "${id}"`)
    if (!loaded.has(id)) loaded.set(id, (await load()) as ComponentType<SheetProps>)
    return library.show(id, options)
  },
  hide: (id, options) => library.hide(id, options),
}

export function SheetHost({ onReady }: { onReady: (host: Host) => void }) {
  useEffect(() => onReady(host), [onReady])
  return <SheetProvider />
}
