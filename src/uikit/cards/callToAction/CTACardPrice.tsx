import { View } from '../../core/primitives/View'
import { thousandSeparator } from '../../core/utils/thousandSeparator'
import { CTACardText } from './CTACardText'
import { isPlaceholder } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

export function CTACardPrice({ card }: { card: CompleteCTACard }) {
  if (!card.price) return null
  const { finalPrice, oldPrice } = card.price
  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      marginTop={card.variant === 'default' ? 12 : 14}
    >
      <CTACardText card={card} fontWeight="bold">
        {formatRupiah(finalPrice)}
      </CTACardText>
      {oldPrice != null && !isPlaceholder(card) && (
        <View marginLeft={8}>
          <CTACardText
            card={card}
            customColor={card.customStyle.secondaryTextColor}
            size="small"
            lineThrough
          >
            {formatRupiah(oldPrice)}
          </CTACardText>
        </View>
      )}
    </View>
  )
}

const formatRupiah = (amount: number) => `Rp${thousandSeparator(amount)}`
