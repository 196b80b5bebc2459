const on = (event: 'online' | 'offline', react: () => void) => {
  window.addEventListener(event, react)
  return () => window.removeEventListener(event, react)
}

/** Calls back each time the connection is lost. */
export const onConnectionLost = (react: () => void) => on('offline', react)

/** Calls back each time the connection is there again. */
export const onConnectionBack = (react: () => void) => on('online', react)
