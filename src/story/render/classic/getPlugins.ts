/*
 * Builds the list of plugins that draws a stored document in the classic interface. Those wrapped
 * in spaced get a vertical margin around the top-level blocks they draw themselves. The image
 * plugin stays unwrapped because its photo series and galleries already set that margin, which
 * would otherwise be doubled. The plugin for unsupported nodes must stay last, or it would be
 * asked before plugins that can draw the node.
 */
import type { RenderPlugin, StoredDocument } from '@/document/engine/types'
import { extractImagesFromValue } from '../images/extractImagesFromValue'
import { linkPluginV2 } from '../reimagined/linkPluginV2'
import { listPluginV2 } from '../reimagined/listPluginV2'
import { quotePluginV2 } from '../reimagined/quotePluginV2'
import { textPluginV2 } from '../reimagined/textPluginV2'
import { unsupportedNodePluginV2 } from '../reimagined/unsupportedNodePluginV2'
import { type ClassicEmbedOptions, embedPlugin } from './embedPlugin'
import { imagePlugin } from './imagePlugin'
import { type QnaOptions, qnaPlugin } from './qnaPlugin'
import { recipePlugin } from './recipePlugin'
import { spaced } from './spaced'
import { type ToCOptions, toCPlugin } from './tableOfContents/toCPlugin'

/**
 * Only storyId is required. The other options go to the plugins as they are, undefined included.
 */
export interface RenderOptions {
  storyId: string
  isCleanView?: boolean
  embedOptions?: ClassicEmbedOptions
  qna?: QnaOptions
  tocOptions?: ToCOptions
}

/** In the order in which they are asked. Words look the same in both interfaces. */
export const getPlugins = (
  stored: StoredDocument,
  { storyId, isCleanView, embedOptions, qna, tocOptions }: RenderOptions,
): RenderPlugin[] => [
  spaced(textPluginV2),
  imagePlugin({ images: extractImagesFromValue(stored), isCleanView, storyId }),
  spaced(embedPlugin(embedOptions)),
  linkPluginV2,
  spaced(listPluginV2),
  spaced(quotePluginV2),
  spaced(qnaPlugin(qna)),
  spaced(recipePlugin),
  spaced(toCPlugin(tocOptions)),
  unsupportedNodePluginV2,
]
