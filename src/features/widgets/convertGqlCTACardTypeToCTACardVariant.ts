import type { CTACardType } from '@/core/data/schemaTypes'

/** The kit's layout for a type of card. Undefined for a type that this version of the app doesn't know. */
export const convertGqlCTACardTypeToCTACardVariant = (type: CTACardType | null | undefined) =>
  type ? variants[type] : undefined

const variants = { DEFAULT: 'default', HORIZONTAL: 'horizontal', VERTICAL: 'vertical' } as const
