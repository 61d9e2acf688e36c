/** A text in an editor. Each of its marks is a field that is true, such as `bold`. */
export interface EditingText {
  text: string
  [mark: string]: unknown
}

/** A block or inline element in an editor. Its data are fields beside `type`. */
export interface EditingElement {
  type: string
  children: EditingNode[]
  [field: string]: unknown
}

export type EditingNode = EditingElement | EditingText

/** Also checks `children`, because an element may have a field named `text`, too. */
export const isEditingText = (node: { text?: unknown; children?: unknown }): node is EditingText =>
  typeof node.text === 'string' && !Array.isArray(node.children)

export const getEditingText = (node: EditingNode): string =>
  isEditingText(node) ? node.text : node.children.map(getEditingText).join('')
