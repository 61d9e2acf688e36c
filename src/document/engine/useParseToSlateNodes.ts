import { useMemo } from 'react'
import { loadDocument, parseDocument } from './loadDocument'
import { renderDocument } from './renderDocument'
import type { DocumentValue, RenderedNode, RenderPlugin, StoredDocument } from './types'

interface ParseInput {
  value: string | null | undefined
  /** Changes the parsed document before it is rendered. */
  transform?: (stored: StoredDocument) => StoredDocument
  plugins: readonly RenderPlugin[]
}

/**
 * The React elements of a stored document, and the document itself. Both stay the same until the text, `transform` or
 * `plugins` change.
 */
export function useParseToSlateNodes({
  value: text,
  transform,
  plugins,
}: ParseInput): [RenderedNode[], DocumentValue] | [null, null] {
  // Not only for speed: a new array of elements makes the lists that show them re-render.
  return useMemo(() => {
    const stored = parseDocument(text)
    if (!stored) return [null, null]
    const value = loadDocument(transform ? transform(stored) : stored)
    return [renderDocument(value, plugins), value]
  }, [text, transform, plugins])
}
