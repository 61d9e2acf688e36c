import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useUikit } from '../../core/UikitContext'
import { Thumbnail } from '../../media/Thumbnail'
import { CTACardButton } from './CTACardButton'
import { CTACardContainer } from './CTACardContainer'
import { CTACardGradient } from './CTACardGradient'
import { CTACardPrice } from './CTACardPrice'
import { CTACardText } from './CTACardText'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

interface Props {
  card: CompleteCTACard
}

export function VerticalCTACard({ card }: Props) {
  const { toCDN } = useUikit()
  const src = isPlaceholder(card) ? '' : card.image?.src
  return (
    <CTACardContainer card={card} flexDirection="column" paddingBottom={24}>
      <View width="100%">
        <Thumbnail
          variant="square"
          src={toCDN(src, 'best', 480, [1, 1])}
          backgroundColor={src ? 'transparent' : colors[placeholderStyle.imageColor]}
        />
        <CTACardGradient card={card} />
      </View>
      <View width="100%" flexDirection="column" marginY={16} paddingX={20}>
        <CTACardText card={card} size="large" fontWeight="bold">
          {card.title}
        </CTACardText>
        {card.description ? (
          <View marginTop={8}>
            <CTACardText card={card} size="small">
              {card.description}
            </CTACardText>
          </View>
        ) : null}
        <CTACardPrice card={card} />
      </View>
      <CTACardButton card={card} />
    </CTACardContainer>
  )
}
