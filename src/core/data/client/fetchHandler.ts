import { cacheBypassHeader } from './cacheBypassHeader'

/**
 * The `fetch` of all HTTP links. The caching endpoint identifies a stored response by its URL alone, so the headers
 * `cache-ttl` and `deduplicate` are repeated in the URL.
 */
export function fetchHandler(address: RequestInfo | URL, options: RequestInit = {}) {
  const headers = (options.headers ?? {}) as Record<string, string>
  const isGet = options.method === 'GET'
  const cacheTtl = headers['cache-ttl']
  const parameters = [
    isGet && cacheTtl ? `&cache-ttl=${cacheTtl}` : '',
    headers.deduplicate ? `${isGet ? '&' : '?'}deduplicate=1` : '',
  ]
  // Apollo adds `variables` to the URL even if the operation has none.
  const url = String(address).replace('variables=%7B%7D&', '')
  return fetch(`${url}${parameters.join('')}`, {
    ...options,
    headers: headers.nocache ? { ...headers, ...cacheBypassHeader } : headers,
  })
}
