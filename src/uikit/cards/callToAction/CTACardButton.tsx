import { Button } from '../../controls/buttons/Button'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { CTACardText } from './CTACardText'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

export function CTACardButton({ card }: { card: CompleteCTACard }) {
  const { text, url, onClick, customStyle } = card.ctaButton
  const isLoading = isPlaceholder(card)
  const isBlock = card.variant !== 'horizontal'
  const label = { size: isBlock ? 'regular' : 'small', fontWeight: 'medium' } as const
  const color = isLoading ? colors[placeholderStyle.imageColor] : customStyle.backgroundColor
  const button = (
    <Button
      block={isBlock}
      to={isLoading ? undefined : url}
      onClick={isLoading ? undefined : onClick}
      style={{ backgroundColor: color, borderColor: color, borderRadius: 3 }}
    >
      {isLoading ? (
        // An invisible text, so that the button is as high as with its label.
        <Text {...label} color="transparent">
          Memuat
        </Text>
      ) : (
        <CTACardText {...label} card={card} customColor={customStyle.textColor}>
          {text}
        </CTACardText>
      )}
    </Button>
  )
  if (!isBlock) return button
  return (
    <View width="100%" paddingX={20}>
      {button}
    </View>
  )
}
