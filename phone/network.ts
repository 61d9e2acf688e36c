// The preset's fetch never answers. This one does, and refuses what a phone's would.
import { request } from 'node:http'
import { WebSocket as NodeSocket } from 'ws'
import { complain } from './complaints'

const sandbox = `http://${process.env.EXPO_PUBLIC_SANDBOX}`

export const network = {
  /** The sandbox keeps a state of its own for each name. */
  world: '',
  openRequests: 0,
}

/** Asks the sandbox for something; its page /control lists what there is. */
export async function control<Answer>(action: string, wish?: Record<string, string>) {
  const answer = await fetch(`${sandbox}/control/${action}?${new URLSearchParams(wish)}`)
  return (await answer.json()) as Answer
}

async function phoneFetch(address: string | URL, init: RequestInit = {}) {
  const url = String(address)
  const headers = Object.fromEntries(entriesOf(init.headers))
  for (const [name, value] of Object.entries(headers)) {
    // Kotlin takes them as pairs of strings, where a browser converts them.
    if (typeof value !== 'string') refuse(`The header "${name}" is no string but ${value}`)
  }
  if (!url.startsWith(`${sandbox}/`)) refuse(`A phone can't reach ${url}`)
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

function refuse(reason: string): never {
  complain(reason)
  throw new Error(`fetch failed: ${reason}`)
}

function send(url: string, headers: Record<string, string>, { method, body, signal }: RequestInit) {
  return new Promise<Response>((resolve, reject) => {
    const sent = request(url, { method, headers, agent: false }, answer => {
      const parts: Buffer[] = []
      answer.on('data', part => parts.push(part))
      answer.on('error', reject)
      answer.on('end', () => {
        const text = Buffer.concat(parts).toString()
        const unreachable = text.match(/http:\/\/[\w.]*localhost[^"\\]*/)
        if (unreachable) complain(`The sandbox gives a phone the address ${unreachable[0]}`)
        const init = { status: answer.statusCode, headers: answer.headers as HeadersInit }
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

// A phone has sockets built in, and this version of Node has none.
class PhoneSocket extends NodeSocket {
  constructor(url: string) {
    super(url, { headers: { 'x-sandbox': network.world } })
  }
}

Object.assign(globalThis, { WebSocket: PhoneSocket })
