import { useEffect, useState, type ReactNode } from 'react'

import { loadCode } from '@/components/design-system'
import { setSheetHostOpener, type SheetHost as Host } from '@/platform/sheets'

type Opened = { SheetHost: typeof import('./sheet-host').SheetHost; onReady: (host: Host) => void }

/** Draws whichever sheet is shown, above the screens. */
export function SheetArea({ children }: { children: ReactNode }) {
  const [opened, setOpened] = useState<Opened>()
  useEffect(() => {
    setSheetHostOpener(async () => {
      const { SheetHost } = await loadCode(() => import('./sheet-host'))
      return new Promise<Host>((onReady) => setOpened({ SheetHost, onReady }))
    })
  }, [])
  return (
    <>
      {children}
      {opened && <opened.SheetHost onReady={opened.onReady} />}
    </>
  )
}
