import type { PremiumTopic } from '@/core/data/types'
import { colors } from '@/uikit'

/** The two colours of a topic's gradient, from the top. */
export const getGradient = ({ premiumAttributes: look }: PremiumTopic) => [
  look?.primaryColor || colors.transparent,
  look?.secondaryColor || colors.transparent,
]

/** For what is written on that gradient. */
export const getFontColor = ({ premiumAttributes: look }: PremiumTopic) =>
  look?.fontColor || colors.white

/** The address of the logo, for a topic that is to show one. */
export const getLogo = ({ premiumAttributes: look }: PremiumTopic) =>
  look?.showLogo ? look.logoMedia?.externalURL : undefined
