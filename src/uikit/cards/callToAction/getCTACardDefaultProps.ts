import { colors } from '../../core/theme/colors'
import type { CTACardProps } from './ctaCardTypes'

/** Adds the default for each colour that is missing or empty. */
export function getCTACardDefaultProps(card: CTACardProps) {
  const { customStyle, ctaButton } = card
  return {
    ...card,
    customStyle: {
      backgroundColor: customStyle?.backgroundColor || colors.white,
      primaryTextColor: customStyle?.primaryTextColor || colors.black,
      secondaryTextColor: customStyle?.secondaryTextColor || colors.gray70,
    },
    ctaButton: {
      ...ctaButton,
      customStyle: {
        backgroundColor: ctaButton.customStyle?.backgroundColor || colors.black,
        textColor: ctaButton.customStyle?.textColor || colors.white,
      },
    },
  }
}

export type CompleteCTACard = ReturnType<typeof getCTACardDefaultProps>
