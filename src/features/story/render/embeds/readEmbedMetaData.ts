import { asRecord, asRecords, asText } from '@/document/engine/readValue'

/** The embed service's data about a URL. */
export interface EmbedMetaData {
  /** The provider's HTML for embedding the content in another page. */
  html?: string
  /** The canonical URL of the page. */
  canonical?: string
  title?: string
  description?: string
  site?: string
  thumbnail?: string
  icon?: string
}

/** Parses the embed service's response. Stories also store it beside their links. */
export function readEmbedMetaData(response: unknown): EmbedMetaData | undefined {
  const record = asRecord(response)
  if (!record) return undefined
  const meta = asRecord(record.meta)
  const links = asRecord(record.links)
  const firstLink = (list: unknown) => asText(asRecords(list)[0]?.href)
  return {
    html: asText(record.html),
    canonical: asText(meta?.canonical),
    title: asText(meta?.title),
    description: asText(meta?.description),
    site: asText(meta?.site),
    thumbnail: firstLink(links?.thumbnail),
    icon: firstLink(links?.icon),
  }
}
