import { Editor, Element, Text, Transforms } from 'slate'
import { ElementType } from '../ElementType'
import type { EditingElement } from '../editingNodes'
import { composeNormalizer } from '../frame/composeHandlers'
import { NodeHelper } from '../frame/NodeHelper'
import type { DecorateHandler, EditorEnhancer, Normalizer } from '../frame/types'
import { createBlock, type Fields, insertBlock, selectBlockAbove } from './blockCommands'

interface FigureOptions {
  caption?: string
  /** The layout width, such as "fullWidth". */
  size?: string
}

export function createFigure(
  image: Fields,
  { caption = '', size = 'fullWidth' }: FigureOptions = {},
): EditingElement {
  return {
    type: ElementType.FIGURE,
    size,
    children: [
      createBlock(ElementType.IMAGE, { image }),
      { type: ElementType.IMAGE_CAPTION, children: [{ text: caption }] },
    ],
  }
}

const insertImage = (editor: Editor, image: Fields, options?: FigureOptions) =>
  insertBlock(editor, createFigure(image, options))

const isOfType = (node: unknown, type: string) => Element.isElement(node) && node.type === type

/** Enter in a caption starts a new line below the figure, because a figure has only one caption. */
const withImage: EditorEnhancer = editor => {
  const { insertBreak } = editor
  editor.insertBreak = () => {
    const isInCaption = Editor.above(editor, {
      match: node => isOfType(node, ElementType.IMAGE_CAPTION),
    })
    if (isInCaption && editor.selection) NodeHelper.insertNewLine(editor, editor.selection)
    else insertBreak()
  }
  return editor
}

const removeFigureWithoutImage: Normalizer = ([node, path], editor, next) => {
  if (!isOfType(node, ElementType.FIGURE)) return next()
  const [first] = (node as EditingElement).children
  if (isOfType(first, ElementType.IMAGE)) return next()
  Transforms.removeNodes(editor, { at: path })
}

const wrapLooseImage: Normalizer = ([node, path], editor, next) => {
  if (!isOfType(node, ElementType.IMAGE) || path.length !== 1) return next()
  Transforms.wrapNodes(editor, { type: ElementType.FIGURE, children: [] }, { at: path })
}

const normalizer = composeNormalizer(removeFigureWithoutImage, wrapLooseImage)

/** Marks an empty caption, so that the view can show a placeholder there. */
const decorate: DecorateHandler = ([node, path], ranges, editor, next) => {
  const all = [...ranges]
  if (Text.isText(node) && !node.text) {
    const [parent] = Editor.parent(editor, path)
    const range = { ...Editor.range(editor, path), type: 'empty-caption' }
    if (isOfType(parent, ElementType.IMAGE_CAPTION)) all.push(range)
  }
  return next ? next(all) : all
}

export const ImagePlugin = {
  withImage,
  ImageNormalizer: { default: normalizer, removeFigureWithoutImage, wrapLooseImage },
  normalizer,
  commands: { insertImage },
  onKeyDown: selectBlockAbove(ElementType.FIGURE, ElementType.GALLERY),
  decorate,
}
