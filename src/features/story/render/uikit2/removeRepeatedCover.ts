import type { Media } from '@/core/data/types'
import { asList, asRecord, asRecords } from '@/document/engine/readValue'
import type { StoredDocument } from '@/document/engine/types'

/** The cover that the page shows above a story's text. */
export interface CoverMedia {
  type: string
  media?: { id?: string | null } | null
  /** Only for a video that is hosted by the platform itself. */
  videoId?: string | null
}

/** Removes the picture, video or gallery directly below the title if the page already shows it as the cover. */
export function removeRepeatedCover(
  value: StoredDocument,
  cover: CoverMedia | null | undefined,
  leadMedia: Pick<Media, 'id' | 'externalURL'> | null | undefined,
): StoredDocument {
  const nodes = asList(asRecord(value.document)?.nodes)
  const type = cover && Object.hasOwn(nodeTypes, cover.type) ? nodeTypes[cover.type] : undefined
  if (!nodes || !type || !cover) return value
  const coverIndex = nodes.findIndex(node => asRecord(node)?.type === type)
  if (coverIndex !== 1 || !isSameMedia(asRecord(nodes[1]) ?? {}, cover, leadMedia)) return value
  const others = value.document?.nodes?.filter((_, index) => index !== coverIndex)
  return { ...value, document: { ...value.document, nodes: others } }
}

const nodeTypes: Record<string, string> = {
  GALLERY: 'gallery',
  IMAGE: 'figure',
  VIDEO: 'internal_video',
}

function isSameMedia(
  node: Readonly<Record<string, unknown>>,
  { media, videoId }: CoverMedia,
  leadMedia: Pick<Media, 'id' | 'externalURL'> | null | undefined,
) {
  const data = asRecord(node.data)
  if (node.type === 'gallery') return isSame(data?.galleryID, media?.id)
  if (node.type === 'internal_video') return isSame(data?.id, videoId)
  const child = asRecords(node.nodes).find(({ type }) => type === 'image')
  const image = asRecord(asRecord(child?.data)?.image)
  return isSame(image?.externalURL, leadMedia?.externalURL) || isSame(image?.id, leadMedia?.id)
}

/** Two missing values don't match. */
const isSame = (one: unknown, other: unknown) => Boolean(one) && one === other
