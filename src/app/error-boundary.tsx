import { Component, type ReactNode } from 'react'

import { i18n } from '@/i18n/i18n'
import { BlockingAlert } from '@/platform/alert'
import { ExitManager } from '@/platform/exit'
import { removeLaunchPicture } from '@/platform/launch-picture'
import { logErrorToAppInsights } from '@/telemetry/telemetry'

type Props = { children: ReactNode }

const asError = (thrown: unknown) => (thrown instanceof Error ? thrown : new Error(String(thrown)))

/** When drawing fails there is no way back into the app: the customer is asked to close it. */
export class ErrorBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(thrown: unknown) {
    removeLaunchPicture()
    const { name, message, stack } = asError(thrown)
    logErrorToAppInsights({ name, stack, message: `Error caught in JS ErrorBoundary Component - ${message}` })
  }

  override render() {
    if (!this.state.hasFailed) return this.props.children
    return (
      <BlockingAlert
        title={i18n.t('App.title')}
        message={i18n.t('App.message')}
        buttonTitle={i18n.t('App.buttonTitle')}
        onPress={ExitManager.exitApp}
      />
    )
  }
}
