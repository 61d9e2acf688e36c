import type { AnyParams } from './routes'

/** Adds a route's `query` parameter to its path. Some pages set it with the leading "?". */
export function withQuery(path: string, { query }: AnyParams) {
  const text = typeof query === 'string' ? query.replace(/^\?/, '') : ''
  return text ? `${path}?${text}` : path
}
