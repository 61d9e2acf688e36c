import type { RenderPlugin, StoredDocument } from '@/document/engine/types'
import { extractImagesFromValue } from '../images/extractImagesFromValue'
import { type ClassicEmbedOptions, embedPlugin } from './embedPlugin'
import { imagePlugin } from './imagePlugin'
import { linkPlugin } from './linkPlugin'
import { listPlugin } from './listPlugin'
import { type QnaOptions, qnaPlugin } from './qnaPlugin'
import { quotePlugin } from './quotePlugin'
import { recipePlugin } from './recipePlugin'
import { type ToCOptions, toCPlugin } from './tableOfContents/toCPlugin'
import { textPlugin } from './textPlugin'
import { unsupportedNodePlugin } from './unsupportedNodePlugin'
import { withSpacing } from './withSpacing'

export interface RenderOptions {
  storyId: string
  isCleanView?: boolean
  embedOptions?: ClassicEmbedOptions
  qna?: QnaOptions
  tocOptions?: ToCOptions
}

/** For each node, the first plugin that doesn't call `next` renders it. */
export const getPlugins = (
  stored: StoredDocument,
  { storyId, isCleanView, embedOptions, qna, tocOptions }: RenderOptions,
): RenderPlugin[] => [
  textPlugin,
  imagePlugin({ images: extractImagesFromValue(stored), isCleanView, storyId }),
  withSpacing(embedPlugin(embedOptions)),
  linkPlugin,
  withSpacing(listPlugin),
  quotePlugin,
  withSpacing(qnaPlugin(qna)),
  withSpacing(recipePlugin),
  withSpacing(toCPlugin(tocOptions)),
  unsupportedNodePlugin,
]
