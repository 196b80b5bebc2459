import { uuid } from '@/platform/uuid'

type ProfileResult = string | { sessionId: string }

/**
 * Fraud screening tells the shopper's own device from a stranger's by the session it hands back.
 * A phone build calls the screening service's module here; without one the session stands for itself.
 */
export const profileDevice = (_label: string, onSession: (result: ProfileResult) => void) => {
  onSession(uuid())
}
