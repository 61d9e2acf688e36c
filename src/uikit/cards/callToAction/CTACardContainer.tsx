import { View, type ViewProps } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

interface Props extends ViewProps {
  card: CompleteCTACard
}

export function CTACardContainer({ card, ...box }: Props) {
  const { type } = useTheme()
  const backgroundColor = isPlaceholder(card)
    ? colors[placeholderStyle.backgroundColor]
    : card.customStyle.backgroundColor
  const shade = type === 'dark' ? 'rgba(75, 163, 222, 0.1)' : 'rgba(0, 0, 0, 0.1)'
  return (
    <View
      width="100%"
      borderRadius={20}
      {...box}
      style={{ backgroundColor, boxShadow: `0 7px 20px ${shade}` }}
    />
  )
}
