import type { ErrorLike } from '@apollo/client'

/** A reply that isn't JSON: a page of a proxy, a captive portal or a server that is going down. */
export function isParseFailure({ name }: ErrorLike) {
  return name === 'SyntaxError' || name === 'ServerParseError'
}
