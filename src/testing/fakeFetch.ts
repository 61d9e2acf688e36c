export interface ReceivedRequest {
  method: string
  url: URL
  headers: Record<string, string>
  body: unknown
}

export interface Reply {
  status?: number
  /** An object is sent as JSON, a string as it is. */
  body: unknown
}

/** Replaces `fetch`. Records every request and responds with the result of `respond`. */
export function fakeFetch(respond: (request: ReceivedRequest) => Reply | Promise<Reply>) {
  const requests: ReceivedRequest[] = []
  global.fetch = (async (address: string, options: RequestInit = {}) => {
    const text = options.body as string | undefined
    const request = {
      method: options.method ?? 'GET',
      url: new URL(address),
      headers: options.headers as Record<string, string>,
      body: text && JSON.parse(text),
    }
    requests.push(request)
    const { status = 200, body } = await respond(request)
    const reply = typeof body === 'string' ? body : JSON.stringify(body)
    return {
      status,
      ok: status < 300,
      headers: new Map([['content-type', 'application/json']]),
      text: async () => reply,
      json: async () => JSON.parse(reply),
    }
  }) as never
  return requests
}
