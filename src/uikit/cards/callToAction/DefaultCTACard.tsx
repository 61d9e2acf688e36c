import { Image } from '../../core/primitives/Image'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { CTACardBrand } from './CTACardBrand'
import { CTACardButton } from './CTACardButton'
import { CTACardContainer } from './CTACardContainer'
import { CTACardPrice } from './CTACardPrice'
import { CTACardText } from './CTACardText'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

interface Props {
  card: CompleteCTACard
}

export function DefaultCTACard({ card }: Props) {
  const { title, subtitle, description, image, customStyle } = card
  return (
    <CTACardContainer card={card} flexDirection="column" paddingTop={12} paddingBottom={24}>
      <CTACardBrand card={card} />
      <View width="100%" marginTop={image ? 0 : 16} marginBottom={16}>
        {(image || isPlaceholder(card)) && <Picture card={card} />}
        <View flexDirection="column" paddingX={20}>
          <CTACardText card={card} size="large" fontWeight="bold">
            {title}
          </CTACardText>
          {subtitle ? (
            <View marginTop={6}>
              <CTACardText card={card} customColor={customStyle.secondaryTextColor} size="small">
                {subtitle}
              </CTACardText>
            </View>
          ) : null}
          {description ? (
            <View marginTop={12}>
              <CTACardText card={card} size="small" family="serif">
                {description}
              </CTACardText>
            </View>
          ) : null}
          <CTACardPrice card={card} />
        </View>
      </View>
      <CTACardButton card={card} />
    </CTACardContainer>
  )
}

function Picture({ card }: Props) {
  const { toCDN } = useUikit()
  const src = isPlaceholder(card) ? '' : card.image?.src
  return (
    <View width="100%" marginBottom={16}>
      <Image
        background={toCDN(src, 'best', 480, [16, 9])}
        aspectRatio={16 / 9}
        objectFit="contain"
        backgroundColor={src ? 'transparent' : placeholderStyle.imageColor}
      />
    </View>
  )
}
