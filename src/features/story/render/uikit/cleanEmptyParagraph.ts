import type { DocumentNode } from '@/document/engine/types'

/** Finds the empty paragraphs before the first and after the last one that holds text. */
export function cleanEmptyParagraph(paragraphs: readonly DocumentNode[]) {
  const hasText = ({ text }: DocumentNode) => text !== ''
  const first = paragraphs.findIndex(hasText)
  const last = paragraphs.findLastIndex(hasText)
  const empty = paragraphs.filter((_, index) => first < 0 || index < first || index > last)
  return {
    emptyParagraph: new Set(empty.map(({ key }) => key)),
    lastIndex: last < 0 ? paragraphs.length - 1 : last,
  }
}
