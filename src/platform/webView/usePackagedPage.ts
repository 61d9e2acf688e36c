import { useEffect, useEffectEvent, useState } from 'react'
import type { WebViewSource } from './types'

/**
 * A browser has no packaged files. So this fetches the page from the app's own server, and returns it as a source with
 * `html`, or null until the page has loaded. Any other source is returned unchanged.
 */
export function usePackagedPage(source: WebViewSource, onError?: (error: Error) => void) {
  const file = 'packaged' in source ? source.packaged : null
  const [page, setPage] = useState<{ file: string; html: string }>()
  const fail = useEffectEvent((error: Error) => onError?.(error))

  useEffect(() => {
    if (!file) return
    const request = new AbortController()
    fetch(`/${file}`, { signal: request.signal })
      .then(reply => (reply.ok ? reply.text() : Promise.reject(new Error(`${file} is missing`))))
      .then(
        html => setPage({ file, html }),
        error => request.signal.aborted || fail(error),
      )
    return () => request.abort()
  }, [file])

  if (!('packaged' in source)) return source
  return page?.file === file
    ? { html: page.html, baseUrl: `/${file}#${source.fragment ?? ''}` }
    : null
}
