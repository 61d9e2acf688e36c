import { settings } from '@/settings'
import { generateIframelyURL } from '@/uikit/core/utils/generateIframelyURL'

/** What the embed service knows of an address. */
export interface EmbedMetaData {
  /** The provider's own markup. */
  html?: string
  meta?: { canonical?: string; title?: string; description?: string; site?: string }
  links?: { thumbnail?: { href?: string }[]; icon?: { href?: string }[] }
}

export function getOembedUrl(url: string) {
  const { PUBLIC_LORVANTA_IFRAMELY: host, PUBLIC_LORVANTA_IFRAMELY_API_KEY: key } = settings
  return generateIframelyURL(`${host}/iframely`, key, url)
}

/** Fails with the service's own code and message where it gives them. */
export async function requestEmbedMetaData(url: string): Promise<EmbedMetaData> {
  const response = await fetch(getOembedUrl(decodeURIComponent(url)))
  const body = (await response.json()) as EmbedMetaData & {
    error?: { code?: unknown; message?: unknown }
  }
  if (response.ok) return body
  const { code, message } = body?.error ?? {}
  throw typeof code === 'number' && typeof message === 'string'
    ? { code, message }
    : { code: 500, message: 'Failed to fetch' }
}
