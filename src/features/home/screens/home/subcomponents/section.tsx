import { Component } from 'react'
import type { ReactNode } from 'react'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

/** A part of the page. When it can't be drawn the page goes on without it. */
export class Section extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  override state = { hasFailed: false }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(thrown: unknown) {
    logErrorToAppInsights(thrown)
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children
  }
}
