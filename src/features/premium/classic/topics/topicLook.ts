import type { PremiumTopic } from '@/core/data/types'
import { colors } from '@/uikit'

/** The two colours of a topic's gradient, from top to bottom. */
export const getGradient = ({ premiumAttributes: look }: PremiumTopic) => [
  look?.primaryColor || colors.transparent,
  look?.secondaryColor || colors.transparent,
]

/** The colour for text on that gradient. */
export const getFontColor = ({ premiumAttributes: look }: PremiumTopic) =>
  look?.fontColor || colors.white

/** The URL of the logo, if the topic shows one. */
export const getLogo = ({ premiumAttributes: look }: PremiumTopic) =>
  look?.showLogo ? look.logoMedia?.externalURL : undefined
