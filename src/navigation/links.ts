import { stateFor } from './state-for'

const screens = new Map([
  ['open/register', 'LoginScreen'],
  ['open/checkout', 'CheckoutProcessScreen'],
])

/** The screen that an outside link opens. Whatever else the link carries is dropped. */
export const stateFromLink = (path: string) => {
  const name = screens.get(path.replace(/[?#].*$/, '').replace(/^\/+|\/+$/g, ''))
  return name ? stateFor(name) : undefined
}
