import { cacheBypassHeader } from './cacheBypassHeader'

/**
 * The fetch of every transport. The caching endpoint keys its answers by the address alone, so the
 * wishes that stand in the headers are repeated there.
 */
export function fetchHandler(address: RequestInfo | URL, options: RequestInit = {}) {
  const headers = (options.headers ?? {}) as Record<string, string>
  const isGet = options.method === 'GET'
  const cacheTtl = headers['cache-ttl']
  const parameters = [
    isGet && cacheTtl ? `&cache-ttl=${cacheTtl}` : '',
    headers.deduplicate ? `${isGet ? '&' : '?'}deduplicate=1` : '',
  ]
  // The transport names variables also for an operation that has none.
  const asked = String(address).replace('variables=%7B%7D&', '')
  return fetch(`${asked}${parameters.join('')}`, {
    ...options,
    headers: headers.nocache ? { ...headers, ...cacheBypassHeader } : headers,
  })
}
