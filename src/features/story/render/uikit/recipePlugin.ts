import type { RenderPlugin } from '@/document/engine/types'
import { infoBlocks } from '../uikit2/infoBlocks'

/** A recipe that holds nothing is left to the plugin that says so. */
export const recipePlugin: RenderPlugin = {
  renderNode: ({ node }, _editor, next) =>
    (node.type === 'recipe' && infoBlocks.recipe(node.data, {}, node)) || next(),
}
