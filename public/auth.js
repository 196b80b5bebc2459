// The app's own page waits on this channel for the address that the sign-in service returned to.
var state = new URLSearchParams(location.search).get('state')
if (state) {
  new BroadcastChannel('signin-' + state).postMessage(location.href)
  history.replaceState(null, '', location.pathname)
  setTimeout(function () {
    window.close()
  }, 100)
}
