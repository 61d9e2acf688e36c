import { gql } from '@/core/data/gql'
import { mediaFragment } from '@/core/records/media'

export const ctaCardMoneyFragment = gql`
  fragment CTACardMoney on CTACardMoney {
    currencyCode units cents
  }
`

export const ctaCardBrandFragment = gql`
  fragment CTACardBrand on CTACardBrand {
    name
    logo { ...Media }
    description
  }
  ${mediaFragment}
`

export const ctaCardButtonAttributesFragment = gql`
  fragment CTACardButtonAttributes on CTACardButtonAttributes {
    title color textColor url
  }
`

export const activeCTACardFragment = gql`
  fragment ActiveCTACard on CTACard {
    id type
  }
`

export const ctaCardFragment = gql`
  fragment CTACard on CTACard {
    id
    imageCover { ...Media }
    title description subtitle
    price { ...CTACardMoney }
    normalPrice { ...CTACardMoney }
    primaryTextColor secondaryTextColor type
    brand { ...CTACardBrand }
    backgroundColor
    buttonAttributes { ...CTACardButtonAttributes }
  }
  ${ctaCardButtonAttributesFragment}
  ${ctaCardBrandFragment}
  ${ctaCardMoneyFragment}
`
