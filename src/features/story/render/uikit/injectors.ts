import { ElementType } from '@/document/ElementType'
import type { StoredDocument, StoredNode } from '@/document/engine/types'
import { injectAtPositionOfStoryInParagraph } from '@/uikit'

/** Gives a copy of a stored document with one block more, which no writer has put there. */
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

/** The banner leaves the middle of the text to the embedded story. */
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
