import type { PremiumTopic } from '@/core/data/types'
import { colors } from '@/uikit'

/** The two colours of a topic's gradient, from top to bottom. */
export const getGradient = ({ premiumAttributes: attributes }: PremiumTopic) => [
  attributes?.primaryColor || colors.transparent,
  attributes?.secondaryColor || colors.transparent,
]

/** The colour for text on the gradient of `getGradient`. */
export const getFontColor = ({ premiumAttributes: attributes }: PremiumTopic) =>
  attributes?.fontColor || colors.white

/** The URL of the logo, if the topic shows one. */
export const getLogo = ({ premiumAttributes: attributes }: PremiumTopic) =>
  attributes?.showLogo ? attributes.logoMedia?.externalURL : undefined
