import type { EditorEnhancer, Normalizer } from './types'

interface Schema {
  inlines?: readonly string[]
  voids?: readonly string[]
  normalizer?: Normalizer
}

/**
 * Sets which element types are inline or void, and adds a normalizer. If several schemas are applied, the last one's
 * normalizer runs first.
 */
export const withSchema =
  ({ inlines = [], voids = [], normalizer }: Schema): EditorEnhancer =>
  editor => {
    const { isInline, isVoid, normalizeNode } = editor
    editor.isInline = element => inlines.includes(element.type) || isInline(element)
    editor.isVoid = element => voids.includes(element.type) || isVoid(element)
    if (normalizer) {
      editor.normalizeNode = (entry, options) =>
        normalizer(entry, editor, () => normalizeNode(entry, options))
    }
    return editor
  }
