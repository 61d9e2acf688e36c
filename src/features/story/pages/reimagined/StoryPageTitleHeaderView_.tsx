import type { SimplePublisher, SimpleUser } from '@/core/data/types'
import { AnimatedElementTransition } from '@/navigation/AnimatedElementTransition'
import { AnimatedImageTransition } from '@/navigation/AnimatedImageTransition'
import type { AnimatedConfig } from '@/navigation/animatedConfig'
import { Icon, Text, useTheme, View } from '@/uikit2'

const premiumLogo = 'assets/logos/lorvantaplus-logo-2022.png'
const premiumLogoOverCover = 'assets/logos/lorvantaplus-new-white-png.png'

interface Props {
  loading?: boolean
  isLorvantaPlus?: boolean
  author?: Pick<SimplePublisher | SimpleUser, 'name' | 'isVerified'> | null
  /** The title that the navigator passes. */
  children?: string
  animatedConfig?: AnimatedConfig
}

/** React Navigation calls this as a function, not as a component, so it can't use hooks. */
export function StoryPageTitleHeaderView_({ loading, ...props }: Props) {
  'use no memo'
  if (loading) return null
  return (
    <View width="100%" flexAlignItems="flex-start">
      {props.isLorvantaPlus ? (
        <AnimatedImageTransition
          image={[props.animatedConfig ? premiumLogoOverCover : premiumLogo, premiumLogo]}
          animatedConfig={props.animatedConfig}
          width={200}
        />
      ) : (
        <Name {...props} />
      )}
    </View>
  )
}

function Name({ author, children, animatedConfig }: Props) {
  const { type } = useTheme()
  return (
    <AnimatedElementTransition themeTransition={['dark', type]} animatedConfig={animatedConfig}>
      <View maxWidth="100%" flexDirection="row" flexAlignItems="center" flexGap={6}>
        <View flexShrink={1}>
          <Text fontWeight="bold" numberOfLines={1}>
            {author ? author.name : children}
          </Text>
        </View>
        {author?.isVerified && <Icon name="check-fill" size="x-small" />}
      </View>
    </AnimatedElementTransition>
  )
}
