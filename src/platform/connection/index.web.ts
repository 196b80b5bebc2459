/** Calls back each time the connection is lost. */
export const onConnectionLost = (react: () => void) => {
  window.addEventListener('offline', react)
  return () => window.removeEventListener('offline', react)
}
