import { useMemo } from 'react'
import { loadDocument, parseDocument } from './loadDocument'
import { renderDocument } from './renderDocument'
import type { DocumentValue, DrawnNode, RenderPlugin, StoredDocument } from './types'

interface ParseInput {
  value: string | null | undefined
  /** Changes the stored form before it is drawn. */
  transform?: (stored: StoredDocument) => StoredDocument
  plugins: readonly RenderPlugin[]
}

/** The drawings of a stored text and its document, kept until the text, transform or plugins change. */
export function useParseToSlateNodes({
  value: text,
  transform,
  plugins,
}: ParseInput): [DrawnNode[], DocumentValue] | [null, null] {
  // The identity is part of the contract: lists that show the drawings redraw when it changes.
  return useMemo(() => {
    const stored = parseDocument(text)
    if (!stored) return [null, null]
    const value = loadDocument(transform ? transform(stored) : stored)
    return [renderDocument(value, plugins), value]
  }, [text, transform, plugins])
}
