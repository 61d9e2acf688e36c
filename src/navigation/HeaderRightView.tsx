import { useNavigation, useRoute } from '@react-navigation/native'
import { Button, useTheme, View } from '@/uikit2'
import { AnimatedButtonTransition } from './AnimatedButtonTransition'
import type { AnimatedConfig } from './animatedConfig'

interface Props {
  canGoBack?: boolean
  animatedConfig?: AnimatedConfig
}

/** Called as a function by the navigator and by pages with a cover, so it must not use hooks. */
export function HeaderRightView(props: Props) {
  'use no memo'
  return (
    <View height="100%" paddingRight={12} flexAlignItems="center" flexJustifyContent="center">
      <RouteButton {...props} />
    </View>
  )
}

function RouteButton({ animatedConfig }: Props) {
  const navigation = useNavigation()
  const { type } = useTheme()
  const { name } = useRoute()
  switch (name) {
    case 'Home':
      return (
        <Button
          variant="glass"
          rounded
          size="small"
          icon={{ name: 'bell' }}
          qaTag="btn-notification"
          onClick={() => navigation.navigate('Notification')}
        />
      )
    case 'DetailStory':
    case 'QuickDetailStory':
      return (
        <AnimatedButtonTransition
          variant="glass"
          rounded
          size="small"
          icon={{ name: 'home-line' }}
          qaTag="btn-home"
          themeTransition={['dark', type]}
          animatedConfig={animatedConfig}
          onClick={() => navigation.navigate('Tab', { screen: 'Home' }, { pop: true })}
        />
      )
    default:
      return null
  }
}
