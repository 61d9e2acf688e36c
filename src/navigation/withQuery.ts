import type { AnyParams } from './routes'

/** The address of a route's path. Some pages name their query with its "?". */
export function withQuery(path: string, { query }: AnyParams) {
  const text = typeof query === 'string' ? query.replace(/^\?/, '') : ''
  return text ? `${path}?${text}` : path
}
