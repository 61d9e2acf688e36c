import type { EditorEnhancer, Normalizer } from './types'

interface Schema {
  inlines?: readonly string[]
  voids?: readonly string[]
  normalizer?: Normalizer
}

/** Tells an editor which types are inline or void. A schema that is applied later is asked first. */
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
