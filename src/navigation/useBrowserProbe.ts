import { useState } from 'react'
import { links } from '@/platform/links'
import type { AlertRecord } from '@/shell/alerts/useBanner'

/** Looks at a page before it is shown: a file to download goes to the phone instead. */
export function useBrowserProbe(triggerAlert: (alert: AlertRecord) => void) {
  const [busy, setBusy] = useState(false)

  const probe = async (url: string, showInApp: () => void) => {
    // An e-mail address or a phone number has no page; without an app for it nothing can be done.
    if (/^(mailto|tel):/i.test(url)) return links.openURL(url).catch(() => {})
    setBusy(true)
    triggerAlert({ message: 'Memproses tautan', variant: 'info', position: 'sticky' })
    try {
      if (await isDownload(url)) await links.openURL(url)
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
  try {
    const response = await fetch(url)
    return response.headers.get('Content-Type') === 'application/octet-stream'
  } catch {
    // The in-app browser can say better than a link why a page doesn't come.
    return false
  }
}
