import { Gradient } from '@/platform/gradient'
import { colors } from '../../core/theme/colors'
import { hexToRgb } from '../../core/utils/hexToRgb'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

/** Lets the lower quarter of a picture fade into the card. */
export function CTACardGradient({ card }: { card: CompleteCTACard }) {
  const color = isPlaceholder(card)
    ? colors[placeholderStyle.backgroundColor]
    : card.customStyle.backgroundColor
  const channels = getRGBChannels(color).join(', ')
  return (
    <Gradient
      colors={[`rgba(${channels}, 1.0)`, `rgba(${channels}, 0.0)`]}
      start={{ x: 0, y: 1 }}
      end={{ x: 0, y: 0 }}
      style={{ position: 'absolute', left: 0, bottom: 0, width: '100%', height: '25%' }}
    />
  )
}

function getRGBChannels(color: string) {
  try {
    return hexToRgb(color)
  } catch {
    return [255, 255, 255]
  }
}
