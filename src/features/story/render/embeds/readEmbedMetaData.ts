import { asRecord, asRecords, asText } from '@/document/engine/readValue'

/** What the embed service knows of an address. */
export interface EmbedMetaData {
  /** The provider's own markup. */
  html?: string
  /** The page's address as its site prefers it. */
  canonical?: string
  title?: string
  description?: string
  site?: string
  thumbnail?: string
  icon?: string
}

/** Reads the service's reply, which stories also keep beside their links. */
export function readEmbedMetaData(reply: unknown): EmbedMetaData | undefined {
  const record = asRecord(reply)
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
