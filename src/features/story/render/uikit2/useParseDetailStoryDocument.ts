import { useMemo } from 'react'
import type { Media } from '@/core/data/types'
import {
  type SlateBlock,
  transformToBlockRenderer,
} from '@/document/engine/transformToBlockRenderer'
import type { DocumentValue, StoredDocument } from '@/document/engine/types'
import { useParseToSlateNodes } from '@/document/engine/useParseToSlateNodes'
import type { StoryImage } from '../images/StoryImage'
import { injectPageBlocks, type PageBlocks } from '../uikit/injectPageBlocks'
import { type ToCOptions, toCPlugin } from '../uikit/tableOfContents/toCPlugin'
import type { EmbedOptions } from './EmbedOptions'
import { embedPlugin } from './embedPlugin'
import { imagePlugin } from './imagePlugin'
import { linkPluginV2 } from './linkPluginV2'
import { listPluginV2 } from './listPluginV2'
import { quotePluginV2 } from './quotePluginV2'
import { type CoverMedia, removeRepeatedCover } from './removeRepeatedCover'
import { textPluginV2 } from './textPluginV2'
import { unsupportedNodePluginV2 } from './unsupportedNodePluginV2'

export interface DetailStoryConfigs extends PageBlocks {
  isCleanView?: boolean
  storyId?: string
  embedOptions?: EmbedOptions
  tocOptions?: ToCOptions
  leadMedia?: Media | null
  /** See `extractImagesFromValue`. */
  allImages?: readonly StoryImage[]
  topCoverMedia?: CoverMedia | null
}

interface Input {
  /** The stored JSON. */
  value: string | null | undefined
  configs: DetailStoryConfigs
}

/**
 * A story's text as blocks for the page's list, and the document that they were rendered from. Null if the text can't
 * be parsed. Both keep their references while the text and the configs don't change.
 */
export function useParseDetailStoryDocument({
  value: text,
  configs,
}: Input): [SlateBlock[], DocumentValue] | null {
  const [nodes, value] = useParseToSlateNodes({
    value: text,
    transform: useTransform(configs),
    plugins: usePlugins(configs),
  })
  return useMemo(() => nodes && [transformToBlockRenderer(nodes, value), value], [nodes, value])
}

function usePlugins({ allImages, storyId, embedOptions, tocOptions }: DetailStoryConfigs) {
  return useMemo(
    () => [
      textPluginV2,
      imagePlugin({ images: allImages, storyId }),
      embedPlugin(embedOptions),
      linkPluginV2,
      listPluginV2,
      quotePluginV2,
      toCPlugin(tocOptions, 0),
      unsupportedNodePluginV2,
    ],
    [allImages, storyId, embedOptions, tocOptions],
  )
}

/** Inserts the page's cards and banners into the stored text, and removes the cover that the page shows above it. */
function useTransform(configs: DetailStoryConfigs) {
  const { showWABanner, showBreakingNewsBanner, showAutoEmbed, ctaCardConfig } = configs
  const { topCoverMedia, leadMedia } = configs
  return useMemo(() => {
    const blocks = { showWABanner, showBreakingNewsBanner, showAutoEmbed, ctaCardConfig }
    return (stored: StoredDocument) =>
      removeRepeatedCover(injectPageBlocks(stored, blocks), topCoverMedia, leadMedia)
  }, [showWABanner, showBreakingNewsBanner, showAutoEmbed, ctaCardConfig, topCoverMedia, leadMedia])
}
