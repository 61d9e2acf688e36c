import { Text, type TextProps } from '../../core/primitives/Text'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

interface Props extends TextProps {
  card: CompleteCTACard
  /** A colour such as "#FFFFFF". */
  customColor?: string
}

/** A text of the card, by default in the colour `primaryTextColor`. */
export function CTACardText({ card, customColor, style, ...text }: Props) {
  if (isPlaceholder(card)) {
    const color = placeholderStyle.textColor
    return <Text {...text} style={style} placeholder overridePlaceholderColor color={color} />
  }
  return (
    <Text {...text} style={[style, { color: customColor ?? card.customStyle.primaryTextColor }]} />
  )
}
