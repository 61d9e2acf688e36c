import type { CTACardType } from '@/core/data/schemaTypes'

/** How a card is laid out; nothing for a layout that this version of the app doesn't know. */
export const convertGqlCTACardTypeToCTACardVariant = (type: CTACardType | null | undefined) =>
  type ? variants[type] : undefined

const variants = { DEFAULT: 'default', HORIZONTAL: 'horizontal', VERTICAL: 'vertical' } as const
