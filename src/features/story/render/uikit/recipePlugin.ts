import type { RenderPlugin } from '@/document/engine/types'
import { infoBlocks } from '../uikit2/infoBlocks'

/** An empty recipe is left to `unsupportedNodePlugin`. */
export const recipePlugin: RenderPlugin = {
  renderNode: ({ node }, _editor, next) =>
    (node.type === 'recipe' && infoBlocks.recipe(node.data, {}, node)) || next(),
}
