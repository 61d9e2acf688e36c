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
import { type ToCOptions, toCPlugin } from './tableOfContents/toCPlugin'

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
  textPluginV2,
  imagePlugin({ images: extractImagesFromValue(stored), isCleanView, storyId }),
  embedPlugin(embedOptions),
  linkPluginV2,
  listPluginV2,
  quotePluginV2,
  qnaPlugin(qna),
  recipePlugin,
  toCPlugin(tocOptions),
  unsupportedNodePluginV2,
]
