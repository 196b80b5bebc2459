/** A browser has the newest version as soon as it loads the page again. */
export const openAppStore = () => {
  window.location.reload()
  return Promise.resolve()
}
