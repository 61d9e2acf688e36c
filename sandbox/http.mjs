import { gzipSync } from 'node:zlib'

/** The request with its whole body, as every handler gets it. */
export async function readExchange(request, response) {
  const address = new URL(request.url, `http://${request.headers.host ?? 'localhost'}`)
  const chunks = []
  for await (const chunk of request) chunks.push(chunk)
  const bytes = Buffer.concat(chunks)
  return {
    request,
    response,
    address,
    method: request.method,
    path: safeDecode(address.pathname),
    query: Object.fromEntries(address.searchParams),
    headers: request.headers,
    bytes,
    /** The app sends JSON with several content types, so the type isn't checked. */
    json() {
      try {
        return JSON.parse(bytes.toString('utf8') || 'null')
      } catch {
        return undefined
      }
    },
  }
}

export function sendJson(response, value, status = 200) {
  send(response, JSON.stringify(value), 'application/json; charset=utf-8', status)
}

export function sendHtml(response, text, status = 200) {
  send(response, text, 'text/html; charset=utf-8', status)
}

export const escaped = text => String(text).replace(/[&<>"']/g, sign => `&#${sign.charCodeAt(0)};`)

export function send(response, value, type, status = 200, headers = {}) {
  if (response.destroyed || response.headersSent) return
  if (response.isLost) {
    response.writeHead(504, { 'content-type': 'application/json' })
    return void response.end('{"message":"Endpoint request timed out"}')
  }
  const content = typeof value === 'string' ? reachableFrom(response.req, value) : value
  // Gzip makes a page of a feed ten times smaller.
  const isCompressed =
    type.includes('json') &&
    content.length > 4096 &&
    /gzip/.test(response.req.headers['accept-encoding'])
  const body = isCompressed ? gzipSync(content) : content
  response.writeHead(status, {
    'content-type': type,
    'content-length': Buffer.byteLength(body),
    ...(isCompressed && { 'content-encoding': 'gzip' }),
    ...headers,
  })
  response.end(body)
}

/**
 * The records contain addresses on localhost, which a phone can't reach. This replaces their host by the one to which
 * the phone has sent its request.
 */
function reachableFrom({ headers: { host = 'localhost' } }, text) {
  if (/(^|\.)localhost(:|$)/.test(host)) return text
  return text.replaceAll(/http:\/\/(\w+\.)*localhost:\d+/g, `http://${host}`)
}

export function allowEveryOrigin(request, response) {
  response.setHeader('access-control-allow-origin', request.headers.origin ?? '*')
  response.setHeader('access-control-allow-credentials', 'true')
  response.setHeader('access-control-expose-headers', '*')
  response.setHeader('cross-origin-resource-policy', 'cross-origin')
  response.setHeader('timing-allow-origin', '*')
  response.setHeader('vary', 'origin')
  if (request.method !== 'OPTIONS') return
  response.setHeader(
    'access-control-allow-headers',
    request.headers['access-control-request-headers'] ?? '*',
  )
  response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE, OPTIONS')
  response.setHeader('access-control-max-age', '7200')
}

function safeDecode(path) {
  try {
    return decodeURIComponent(path)
  } catch {
    return path
  }
}
