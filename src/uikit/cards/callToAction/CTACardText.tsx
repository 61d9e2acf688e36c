import { Text, type TextProps } from '../../core/primitives/Text'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

interface Props extends TextProps {
  card: CompleteCTACard
  /** A colour value. */
  customColor?: string
}

/** By default in the card's primary text colour. */
export function CTACardText({ card, customColor, style, ...text }: Props) {
  if (isPlaceholder(card)) {
    const color = placeholderStyle.textColor
    return <Text {...text} style={style} placeholder overridePlaceholderColor color={color} />
  }
  return (
    <Text {...text} style={[style, { color: customColor ?? card.customStyle.primaryTextColor }]} />
  )
}
