import type { ReactNode } from 'react'
import { BaseButton } from '../controls/BaseButton'
import { type GradientStop, LinearGradient } from '../controls/LinearGradient'
import { Image } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { useUikit } from '../primitives/UikitContext'
import { View } from '../primitives/View'

const titleSizes = { HERO: 'display-semilarge', REGULAR: 'display-medium' } as const

export interface PremiumTopicCardProps {
  /** The background, from top to bottom. */
  gradient: readonly GradientStop[]
  imageLogo?: string | null
  title?: string | null
  description?: string | null
  textHexColor?: string
  /** Makes everything above the children a link. */
  to?: string
  /** The accessibility label of that link, which may show only the logo. */
  label?: string
  /** "HERO" leaves room for the page's header. */
  variant?: keyof typeof titleSizes
  qaTag?: string
  children?: ReactNode
}

/** The header of a premium topic, in the topic's own colours. */
export function PremiumTopicCard({
  gradient,
  imageLogo,
  title,
  description,
  textHexColor = '#FFFFFF',
  to,
  label,
  variant = 'REGULAR',
  qaTag = 'premium-topic-card',
  children,
}: PremiumTopicCardProps) {
  const { toCDN } = useUikit()
  const head = (
    <View flexDirection="column" flexGap={20}>
      {imageLogo ? (
        <View margin={20}>
          <Image
            width="100%"
            background={toCDN(imageLogo, 'best', 480)}
            backgroundColor="transparent"
            objectFit="contain"
            aspectRatio={[2, 1]}
          />
        </View>
      ) : null}
      {title ? (
        <Text family="serif" hexColor={textHexColor} size={titleSizes[variant]}>
          {title}
        </Text>
      ) : null}
      <Text family="serif" hexColor={textHexColor}>
        {description}
      </Text>
    </View>
  )
  return (
    <View qaTag={qaTag}>
      <LinearGradient gradient={gradient}>
        <View flexDirection="column" padding={20} flexGap={20}>
          {variant === 'HERO' && <View width="100%" height={120} />}
          {to ? (
            <BaseButton to={to} accessibilityLabel={label}>
              {head}
            </BaseButton>
          ) : (
            head
          )}
          {children}
        </View>
      </LinearGradient>
    </View>
  )
}
