import type { ActiveCTACard } from '@/core/data/types'
import type { StoredDocument } from '@/document/engine/types'
import { convertGqlCTACardTypeToCTACardVariant } from '@/features/widgets/convertGqlCTACardTypeToCTACardVariant'
import {
  injectAutoEmbed,
  injectAutoEmbedCTACard,
  injectBreakingNewsBanner,
  injectWhatsappBanner,
} from './injectors'

export interface PageBlocks {
  /** Adds the `PromotionBanner`, an invitation to the newsroom's channel in a messenger. */
  showWABanner?: boolean
  showBreakingNewsBanner?: boolean
  showAutoEmbed?: boolean
  ctaCardConfig?: ActiveCTACard | null
}

/** Inserts the page's cards and banners between the paragraphs and at the end of a story's text. */
export function injectPageBlocks(
  stored: StoredDocument,
  { showWABanner, showBreakingNewsBanner, showAutoEmbed = false, ctaCardConfig }: PageBlocks,
) {
  const variant = convertGqlCTACardTypeToCTACardVariant(ctaCardConfig?.type)
  const injectors = [
    showWABanner && injectWhatsappBanner,
    showBreakingNewsBanner && injectBreakingNewsBanner(showAutoEmbed),
    showAutoEmbed && injectAutoEmbed,
    ctaCardConfig?.id && injectAutoEmbedCTACard(ctaCardConfig.id, variant),
  ].filter(injector => typeof injector === 'function')
  return injectors.reduce((document, inject) => inject(document), stored)
}
