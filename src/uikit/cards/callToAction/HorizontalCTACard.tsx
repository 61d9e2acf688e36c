import { Image } from '../../core/primitives/Image'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { CTACardButton } from './CTACardButton'
import { CTACardContainer } from './CTACardContainer'
import { CTACardText } from './CTACardText'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

interface Props {
  card: CompleteCTACard
}

const edge = 116

export function HorizontalCTACard({ card }: Props) {
  const { title, description, image, customStyle } = card
  return (
    <CTACardContainer card={card} flexDirection="row">
      <View flex={1} flexDirection="column" padding={[16, 8, 16, 20]}>
        <CTACardText card={card} size="small" fontWeight="bold">
          {title}
        </CTACardText>
        {description ? (
          <View marginTop={8}>
            <CTACardText card={card} customColor={customStyle.secondaryTextColor} size="small">
              {description}
            </CTACardText>
          </View>
        ) : null}
        <View marginTop={12}>
          <CTACardButton card={card} />
        </View>
      </View>
      {image && <Picture card={card} />}
    </CTACardContainer>
  )
}

function Picture({ card }: Props) {
  const { toCDN } = useUikit()
  const src = card.image?.src
  if (!src || isPlaceholder(card)) {
    return <View width={edge} minHeight={edge} backgroundColor={placeholderStyle.imageColor} />
  }
  return (
    <Image
      background={toCDN(src, 'best', 160, [1, 1])}
      width={edge}
      height={edge}
      objectFit="contain"
      backgroundColor="transparent"
    />
  )
}
