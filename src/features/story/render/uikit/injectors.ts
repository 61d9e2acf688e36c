import { ElementType } from '@/document/ElementType'
import type { StoredDocument, StoredNode } from '@/document/engine/types'
import { injectAtPositionOfStoryInParagraph } from '@/uikit'

/** Returns a copy of a stored document with an additional card or banner. */
type Injector = (value: StoredDocument) => StoredDocument

export const injectWhatsappBanner: Injector = value =>
  injectAtPositionOfStoryInParagraph(value, {
    at: 0,
    block: blockOf('banner_promotion'),
    skip: ({ totalParagraph }) => totalParagraph < 1,
  })

export const injectAutoEmbed: Injector = value =>
  injectAtPositionOfStoryInParagraph(value, {
    at: 0.5,
    position: 'after',
    block: blockOf('auto_embed_story'),
    skip: ({ totalParagraph }) => totalParagraph <= 1,
  })

/** With an embedded story in the middle of the text, the banner is further down. */
export const injectBreakingNewsBanner =
  (withAutoEmbed: boolean): Injector =>
  value =>
    injectAtPositionOfStoryInParagraph(value, {
      at: withAutoEmbed ? 0.8 : 0.5,
      position: 'after',
      block: blockOf('banner_breaking_news'),
      skip: ({ totalParagraph }) => totalParagraph < 4,
    })

export type CTACardVariant = 'default' | 'horizontal' | 'vertical'

export const injectAutoEmbedCTACard =
  (id: string, variant: CTACardVariant = 'default'): Injector =>
  value => {
    const nodes = value.document?.nodes
    const card = blockOf(ElementType.CTA_CARD, { id, variant })
    return { ...value, document: { nodes: [...(Array.isArray(nodes) ? nodes : []), card] } }
  }

const blockOf = (type: string, data = {}): StoredNode => ({
  object: 'block',
  type,
  data,
  nodes: [],
})
