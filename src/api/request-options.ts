/** What an endpoint says of all its requests: `extraOptions: { … }`. */
export type RequestOptions = {
  /** Held back while the basket is being paid for. */
  changes?: 'basket' | 'checkout'
  /** Serves a customer who is known by id but holds no token. */
  knowsById?: true
}
