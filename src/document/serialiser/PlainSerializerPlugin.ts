/*
 * Converts between plain text and a flat list of elements. Reading splits the text at a delimiter,
 * and writing joins the texts of the top-level nodes. Marks and element types are lost in writing.
 */
import { ElementType } from '../ElementType'
import {
  type EditingElement,
  type EditingNode,
  getEditingText,
  isEditingText,
} from '../editingNodes'

interface ReadOptions {
  delimiter?: string
  /** Added to every text. */
  defaultMarks?: Readonly<Record<string, unknown>>
  defaultElement?: string
}

interface WriteOptions {
  /** The separator between blocks. */
  glue?: string
  /** If empty, all types are allowed. */
  allowedTypes?: readonly string[]
}

export const PlainSerializerPlugin = { serialize, deserialize }

/** One element per line. */
function deserialize(
  text: string,
  {
    delimiter = '\n',
    defaultMarks,
    defaultElement: type = ElementType.PARAGRAPH,
  }: ReadOptions = {},
): EditingElement[] {
  // An empty text still gives one element, and "a\n\nb" gives three, the middle one empty.
  return text.split(delimiter).map(line => ({ type, children: [{ text: line, ...defaultMarks }] }))
}

function serialize(
  nodes: readonly EditingNode[],
  { glue = '\n', allowedTypes = [] }: WriteOptions = {},
): string {
  // The types are checked at the top level only. An allowed block without text still adds an empty
  // line.
  return nodes
    .filter(
      node => isEditingText(node) || allowedTypes.length === 0 || allowedTypes.includes(node.type),
    )
    .map(getEditingText)
    .join(glue)
}
