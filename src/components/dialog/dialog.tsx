import { useEffect } from 'react'

import { Dialog as BaseDialog, type DialogProps as BaseDialogProps } from '@/components/design-system'
import { analytics } from '@/telemetry/analytics'

export type DialogProps = BaseDialogProps & { id: string }

/** A question in the app's modal, recorded as a screen of its own. */
export function Dialog({ id, ...props }: DialogProps) {
  useEffect(() => {
    analytics.logScreenView({ screenName: id })
  }, [id])
  return <BaseDialog {...props} />
}
