import { useState } from 'react'
import { links } from '@/platform/links'
import type { AlertRecord } from '@/shell/alerts/useBanner'

/** What a page takes longer for is better waited for in the in-app browser, which shows its progress. */
const PATIENCE_MS = 2000

/** Looks at a page before it is shown: a file to download goes to the phone instead. */
export function useBrowserProbe(triggerAlert: (alert: AlertRecord) => void) {
  const [busy, setBusy] = useState(false)

  const probe = async (url: string, showInApp: () => void) => {
    // An e-mail address or a phone number has no page; without an app for it nothing can be done.
    if (/^(mailto|tel):/i.test(url)) return links.openURL(url).catch(() => {})
    setBusy(true)
    const look = isDownload(url)
    // Any longer, it would cover the page.
    triggerAlert({ message: 'Memproses tautan', variant: 'info', position: 'sticky', until: look })
    try {
      if (await look) await links.openURL(url)
      else showInApp()
    } finally {
      setBusy(false)
    }
  }
  return { busy, probe }
}

/** The page to show, when the query names exactly one. */
export function getBrowserTarget(query: string | undefined): string | undefined {
  const urls = new URLSearchParams(query).getAll('url')
  return urls.length === 1 ? urls[0] : undefined
}

async function isDownload(url: string) {
  const request = new AbortController()
  const lateness = setTimeout(() => request.abort(), PATIENCE_MS)
  try {
    const response = await fetch(url, { signal: request.signal })
    return response.headers.get('Content-Type') === 'application/octet-stream'
  } catch {
    // The in-app browser can say better than a link why a page doesn't come.
    return false
  } finally {
    clearTimeout(lateness)
    // Whoever shows the page or stores the file loads it again.
    request.abort()
  }
}
