import { fetchWithDeadline } from '@/core/data/withDeadline'
import { asRecord } from '@/document/engine/readValue'
import { settings } from '@/settings'
import { generateIframelyURL } from '@/uikit'

const { PUBLIC_LORVANTA_IFRAMELY: host, PUBLIC_LORVANTA_IFRAMELY_API_KEY: key } = settings

export const getOembedUrl = (url: string) => generateIframelyURL(`${host}/iframely`, key, url)

/** A page that renders the embed and posts its height to its parent. */
export const getIframeUrl = (url: string) =>
  generateIframelyURL(`${host}/iframe`, key, url, { surpass_error: '1' })

/** Fetches the data of an embed. Rejects with the service's own code and message if there are any. */
export async function requestEmbedMetaData(url: string): Promise<unknown> {
  const response = await fetchWithDeadline(getOembedUrl(decodeURIComponent(url)))
  const body: unknown = await response.json()
  if (response.ok) return body
  const { code, message } = asRecord(asRecord(body)?.error) ?? {}
  throw typeof code === 'number' && typeof message === 'string'
    ? { code, message }
    : { code: 500, message: 'Failed to fetch' }
}
