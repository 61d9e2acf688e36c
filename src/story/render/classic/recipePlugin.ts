import type { DocumentNode, RenderPlugin } from '@/document/engine/types'
import { infoBlocks } from '../reimagined/infoBlocks'

/** A recipe that holds nothing is left to the plugin that says so. */
export const recipePlugin: RenderPlugin = {
  renderNode: ({ node }, _editor, next) =>
    node.type === 'recipe' && !isEmpty(node) ? infoBlocks.recipe(node.data, {}, node) : next(),
}

const fields = ['name', 'description', 'media', 'ingredients', 'instructions']

const isEmpty = ({ data }: DocumentNode) => fields.every(field => data.get(field) === undefined)
