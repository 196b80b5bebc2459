/** Throw it anywhere in a handler: the answer gets this status and a problem body. */
export class Refusal extends Error {
  statusCode: number
  extra: Record<string, unknown>

  constructor(statusCode: number, message: string, extra: Record<string, unknown> = {}) {
    super(message)
    this.statusCode = statusCode
    this.extra = extra
  }
}

export const notFound = (what = 'The resource') => new Refusal(404, `${what} was not found`)
export const unauthorised = () => new Refusal(401, 'The access token is missing, invalid or has expired')

const titles: Record<number, string> = {
  400: 'Bad Request',
  401: 'Unauthorized',
  403: 'Forbidden',
  404: 'Not Found',
  405: 'Method Not Allowed',
  409: 'Conflict',
  422: 'Unprocessable Entity',
}

export const problem = (status: number, detail: string, extra: Record<string, unknown> = {}) => ({
  status,
  title: titles[status] ?? 'Error',
  detail,
  ...extra,
})
