import type { DocumentNode } from '@/document/engine/types'

/** The empty paragraphs before the first and after the last one with text, and the index of that last one. */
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
