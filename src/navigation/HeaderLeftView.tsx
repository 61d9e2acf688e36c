import { useRoute } from '@react-navigation/native'
import { Button, useTheme, View } from '@/uikit2'
import { AnimatedButtonTransition } from './AnimatedButtonTransition'
import type { AnimatedConfig } from './animatedConfig'

interface Props {
  canGoBack?: boolean
  onPress?: () => void
  animatedConfig?: AnimatedConfig
}

const routesWithCover = [
  'Profile',
  'RunningNewsCatalogue',
  'RunningNewsDetail',
  'DetailStory',
  'QuickDetailStory',
]

/** Called as a function by the navigator and by pages with a cover, so it must not use hooks. */
export function HeaderLeftView(props: Props) {
  'use no memo'
  if (!props.canGoBack) return null
  return (
    <View height="100%" paddingLeft={12} flexAlignItems="center" flexJustifyContent="center">
      <BackButton {...props} />
    </View>
  )
}

function BackButton({ onPress, animatedConfig }: Props) {
  const { type } = useTheme()
  const button = {
    variant: 'glass',
    rounded: true,
    size: 'small',
    icon: { name: 'chevron-left' },
    qaTag: 'btn-back',
    onClick: onPress,
  } as const
  return routesWithCover.includes(useRoute().name) ? (
    <AnimatedButtonTransition
      {...button}
      themeTransition={['dark', type]}
      animatedConfig={animatedConfig}
    />
  ) : (
    <Button {...button} />
  )
}
