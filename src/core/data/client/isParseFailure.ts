import type { ErrorLike } from '@apollo/client'

/** The response isn't JSON, but the page of a proxy, of a captive portal or of a server that is going down. */
export function isParseFailure({ name }: ErrorLike) {
  return name === 'SyntaxError' || name === 'ServerParseError'
}
