export type Reply = { status?: number; body?: unknown; location?: string }

/**
 * Lets `fetch` answer by "METHOD path", for tests; everything else isn't found. A list is used up one by one.
 * Returns what is sent, as it comes.
 */
export const answerWith = (replies: Record<string, Reply | Reply[]>) => {
  const sent: { line: string; body: unknown }[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request
    const line = `${request.method} ${request.url.replace(/.*api\/v1\//, '')}`
    const text = await request.text()
    sent.push({ line, body: text ? JSON.parse(text) : undefined })
    const known = replies[line]
    const { status = 200, body, location } = (Array.isArray(known) ? known.shift() : known) ?? { status: 404 }
    const content = typeof body === 'string' ? body : JSON.stringify(body)
    return new Response(status === 204 ? null : (content ?? ''), {
      status,
      headers: location ? { location } : {},
    })
  })
  return sent
}
