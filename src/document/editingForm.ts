/** A text as editors hold it: beside `text` one field, set to true, for every mark. */
export interface EditingText {
  text: string
  [mark: string]: unknown
}

/** A block or inline as editors hold it: its fields stand beside its type. */
export interface EditingElement {
  type: string
  children: EditingNode[]
  [field: string]: unknown
}

export type EditingNode = EditingElement | EditingText

/** An element may have a field named `text`, but only elements have children. */
export const isEditingText = (node: { text?: unknown; children?: unknown }): node is EditingText =>
  typeof node.text === 'string' && !Array.isArray(node.children)

export const getEditingText = (node: EditingNode): string =>
  isEditingText(node) ? node.text : node.children.map(getEditingText).join('')
