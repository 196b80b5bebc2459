import { WebPage } from '../web-page'
import type { ApprovalPageProps } from './types'

/** A page on which something is approved, and which refuses to stand in the frame of another one. */
export function ApprovalPage({ words: _, ...page }: ApprovalPageProps) {
  return <WebPage {...page} />
}
