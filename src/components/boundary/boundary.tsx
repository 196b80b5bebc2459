import { Component, type ReactNode } from 'react'

import { logErrorToAppInsights } from '@/telemetry/telemetry'

type BoundaryProps = {
  children: ReactNode
  /** Stands in the place of what can't be drawn, which is left out otherwise. */
  instead?: (retry: () => void) => ReactNode
  /** Names what is drawn, where a list's row shows one thing after another: the next one is tried anew. */
  of?: string
}

type BoundaryState = { hasFailed: boolean; of?: string | undefined }

/** Keeps a part that can't be drawn from taking the rest of the page along, and records what was wrong. */
export class Boundary extends Component<BoundaryProps, BoundaryState> {
  override state: BoundaryState = { hasFailed: false }

  static getDerivedStateFromProps({ of }: BoundaryProps, state: BoundaryState) {
    return of === state.of ? null : { hasFailed: false, of }
  }

  static getDerivedStateFromError() {
    return { hasFailed: true }
  }

  override componentDidCatch(thrown: unknown) {
    logErrorToAppInsights(thrown)
  }

  private readonly retry = () => this.setState({ hasFailed: false })

  override render() {
    const { children, instead } = this.props
    return this.state.hasFailed ? (instead?.(this.retry) ?? null) : children
  }
}
