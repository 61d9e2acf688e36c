import { parseDocument } from '@/document/engine/loadDocument'
import { asId, asRecord, asRecords } from '@/document/engine/readValue'

/** The pictures of a story that its writer lays under a veil, as disturbing. */
export function getVeiledImageIDs(document: string | null | undefined): ReadonlySet<string> {
  const figures = asRecords(asRecord(parseDocument(document)?.document)?.nodes)
  const ids = figures.flatMap(figure => {
    const data = asRecord(asRecords(figure.nodes)[0]?.data)
    return (data?.blur === true && asId(asRecord(data.image)?.id)) || []
  })
  return new Set(ids)
}
