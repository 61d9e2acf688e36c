import { Image } from '../../core/primitives/Image'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { CTACardText } from './CTACardText'
import { isPlaceholder, placeholderStyle } from './ctaCardTypes'
import type { CompleteCTACard } from './getCTACardDefaultProps'

interface Props {
  card: CompleteCTACard
}

const logoHeight = 24
const dot = '•'

/** The brand that makes the offer. */
export function CTACardBrand({ card }: Props) {
  const { brand, customStyle } = card
  if (!brand) return null
  const secondary = { card, size: 'micro', customColor: customStyle.secondaryTextColor } as const
  return (
    <View width="100%" flexDirection="row" flexAlignItems="center" paddingX={20} marginBottom={12}>
      <Logo card={card} />
      <View flex={1} marginLeft={8}>
        <CTACardText card={card} size="micro" fontWeight="bold">
          {brand.name}
        </CTACardText>
      </View>
      {brand.info && !isPlaceholder(card) ? (
        <>
          <View marginX={8}>
            <CTACardText {...secondary} fontWeight="bold">
              {dot}
            </CTACardText>
          </View>
          <View flex={1}>
            <CTACardText {...secondary} textAlign="center">
              {brand.info}
            </CTACardText>
          </View>
        </>
      ) : null}
    </View>
  )
}

function Logo({ card }: Props) {
  const { toCDN } = useUikit()
  const logo = card.brand?.logo
  if (!logo?.src || isPlaceholder(card)) {
    return (
      <View
        width={logoHeight}
        height={logoHeight}
        borderRadius={logoHeight / 2}
        backgroundColor={placeholderStyle.imageColor}
      />
    )
  }
  const ratio = logo.width && logo.height ? logo.width / logo.height : 1
  return (
    <Image
      background={toCDN(logo.src, 'best', 160)}
      width={logoHeight * ratio}
      height={logoHeight}
      objectFit="contain"
      backgroundColor="transparent"
    />
  )
}
