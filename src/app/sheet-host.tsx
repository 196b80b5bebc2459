import { useEffect, type ComponentType } from 'react'
import { registerSheet, SheetManager, SheetProvider } from 'react-native-actions-sheet'

import { BottomSheet } from '@/components/bottom-sheet/bottom-sheet'
import { loadCode, LoadFailure } from '@/components/design-system'
import { i18n } from '@/i18n/i18n'
import { loadLateTexts } from '@/i18n/late-texts'
import { useGiveWay } from '@/navigation/give-way'
import type { SheetHost as Host } from '@/platform/sheets'

import { sheets, sheetsToAnswer, type SheetId, type SheetProps } from './sheets'

const loaded = new Map<SheetId, ComponentType<SheetProps>>()

for (const id of Object.keys(sheets) as SheetId[]) {
  registerSheet(id, function RegisteredSheet(props: SheetProps) {
    const Sheet = loaded.get(id)
    return Sheet ? <Sheet {...props} /> : null
  })
}

/** The library knows payloads only by a global table of types; ours are checked where a sheet is shown. */
const library = SheetManager as unknown as {
  show: (id: string, options?: { payload?: unknown }) => Promise<unknown>
  hide: (id: string, options?: { payload?: unknown }) => Promise<unknown>
}

const shown = new Set<string>()
const draw = async (id: string, options?: { payload?: unknown }) => {
  shown.add(id)
  const answer = await library.show(id, options)
  shown.delete(id)
  return answer
}

/** Comes in place of a sheet whose code couldn't be loaded, and answers whether to try again. */
const failure = 'load-failure-sheet'
const retry = () => void library.hide(failure, { payload: true })
registerSheet(failure, () => (
  <BottomSheet id={failure} header={{ title: i18n.t('Common.errorMessage.title') }}>
    <LoadFailure onRetry={retry} />
  </BottomSheet>
))

const load = async (id: SheetId) => {
  while (!loaded.has(id)) {
    try {
      await loadLateTexts()
      const fetchSheet: () => Promise<ComponentType<never>> = sheets[id]
      loaded.set(id, (await loadCode(fetchSheet)) as ComponentType<SheetProps>)
    } catch {
      if (!(await draw(failure))) return false
    }
  }
  return true
}

/** The latest showing of each sheet, until it is hidden. */
const wanted = new Map<SheetId, symbol>()

const host: Host = {
  // The library opens a sheet in the moment it is drawn, so its code must be there before.
  show: async (id, options) => {
    const showing = Symbol(id)
    wanted.set(id, showing)
    if (!(await load(id)) || wanted.get(id) !== showing) return undefined
    return draw(id, options)
  },
  hide: async (id, options) => {
    wanted.delete(id)
    // The library would wait for ever for a sheet that isn't there to close.
    return shown.has(id) ? library.hide(id, options) : undefined
  },
}

const giveWay = async () => {
  const isToGo = (id: string) => !sheetsToAnswer.includes(id)
  for (const id of wanted.keys()) if (isToGo(id)) wanted.delete(id)
  await Promise.all([...shown].filter(isToGo).map((id) => library.hide(id)))
}

export function SheetHost({ onReady }: { onReady: (host: Host) => void }) {
  useEffect(() => onReady(host), [onReady])
  useGiveWay(giveWay)
  return <SheetProvider />
}
