// PayPal and banks come back here. Only pages of the app's own address hear this channel, and of those only the
// one that began the payment knows its name.
var channel = new URLSearchParams(location.search).get('to')
// A link on any other site can name a channel, too: the app's other ones are none of its business.
if (channel && channel.startsWith('payment-')) {
  new BroadcastChannel(channel).postMessage(location.href)
  setTimeout(function () {
    window.close()
  }, 100)
}
