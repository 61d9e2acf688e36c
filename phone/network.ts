// With the Jest preset `fetch` never resolves. This one sends the requests to the sandbox, and rejects those that would
// fail on a phone.
import { request } from 'node:http'
import { WebSocket as NodeSocket } from 'ws'
import { reportProblem } from './problems'

const sandbox = `http://${process.env.EXPO_PUBLIC_SANDBOX}`

export const network = {
  /** The value of the header `x-sandbox`. The sandbox keeps separate data for each value. */
  world: '',
  openRequests: 0,
}

/** Sends a command to the sandbox. Its page /control lists them. */
export async function control<Result>(action: string, options?: Record<string, string>) {
  const response = await fetch(`${sandbox}/control/${action}?${new URLSearchParams(options)}`)
  return (await response.json()) as Result
}

async function phoneFetch(address: string | URL, init: RequestInit = {}) {
  const url = String(address)
  const headers = Object.fromEntries(entriesOf(init.headers))
  for (const [name, value] of Object.entries(headers)) {
    // React Native's Kotlin code needs strings, where a browser converts other values.
    if (typeof value !== 'string') reportAndThrow(`The header "${name}" is no string but ${value}`)
  }
  if (!url.startsWith(`${sandbox}/`)) reportAndThrow(`A phone can't reach ${url}`)
  network.openRequests += 1
  try {
    return await send(url, { ...headers, 'x-sandbox': network.world }, init)
  } finally {
    network.openRequests -= 1
  }
}

function entriesOf(headers: HeadersInit = {}): Iterable<[string, string]> {
  return Symbol.iterator in headers ? headers : Object.entries(headers)
}

function reportAndThrow(reason: string): never {
  reportProblem(reason)
  throw new Error(`fetch failed: ${reason}`)
}

function send(url: string, headers: Record<string, string>, { method, body, signal }: RequestInit) {
  return new Promise<Response>((resolve, reject) => {
    const sent = request(url, { method, headers, agent: false }, response => {
      const parts: Buffer[] = []
      response.on('data', part => parts.push(part))
      response.on('error', reject)
      response.on('end', () => {
        const text = Buffer.concat(parts).toString()
        const unreachable = text.match(/http:\/\/[\w.]*localhost[^"\\]*/)
        if (unreachable) reportProblem(`The sandbox gives a phone the address ${unreachable[0]}`)
        const init = { status: response.statusCode, headers: response.headers as HeadersInit }
        resolve(new Response(text || null, init))
      })
    })
    signal?.addEventListener('abort', () => sent.destroy(new Error('fetch failed: canceled')))
    sent.on('error', reject).end(body ? String(body) : undefined)
  })
}

Object.defineProperty(globalThis, 'fetch', {
  value: phoneFetch,
  writable: true,
  configurable: true,
})

// React Native has WebSockets, and this version of Node hasn't.
class PhoneSocket extends NodeSocket {
  constructor(url: string) {
    super(url, { headers: { 'x-sandbox': network.world } })
  }
}

Object.assign(globalThis, { WebSocket: PhoneSocket })
