import { useRoute } from '@react-navigation/native'
import { Text, useTheme, View } from '@/uikit2'
import { AnimatedImageTransition } from './AnimatedImageTransition'
import type { AnimatedConfig } from './animatedConfig'

interface Props {
  /** The screen's title. The navigator passes the route's name if there is none. */
  children?: string
  animatedConfig?: AnimatedConfig
}

const logoOverCover = 'assets/logos/lorvanta-new-dark.png'
const premiumLogo = 'assets/logos/lorvantaplus-logo-2022.png'
const premiumLogoOverCover = 'assets/logos/lorvantaplus-new-white-png.png'

/** Called as a function by the navigator and by pages with a cover, so it must not use hooks. */
export function HeaderTitleView(props: Props) {
  'use no memo'
  return (
    // The height of a logo, so that the header has the same height on every tab.
    <View flex={1} minHeight={32} flexAlignItems="center" flexJustifyContent="center">
      <Title {...props} />
    </View>
  )
}

function Title({ children, animatedConfig }: Props) {
  const { name } = useRoute()
  const logo = `assets/logos/lorvanta-new-${useTheme().type}.png`
  switch (name) {
    case 'RunningNewsCatalogue':
    case 'RunningNewsDetail':
    case 'TopicDetail':
      return (
        <AnimatedImageTransition image={[logoOverCover, logo]} animatedConfig={animatedConfig} />
      )
    case 'LorvantaPlusDetail':
      return (
        <AnimatedImageTransition
          image={[premiumLogoOverCover, premiumLogo]}
          animatedConfig={animatedConfig}
          width={200}
        />
      )
    case 'LorvantaPlusCatalogue':
      return <AnimatedImageTransition image={[premiumLogo, premiumLogo]} width={200} />
    default:
      // Without a title the navigator passes the route's name. The title of "Register" is the same as its name.
      if (children === name && name !== 'Register')
        return <AnimatedImageTransition image={[logo, logo]} />
      return <TextTitle>{children}</TextTitle>
  }
}

const TextTitle = ({ children }: { children?: string }) => (
  <Text fontWeight="bold" textAlign="center" numberOfLines={1}>
    {children}
  </Text>
)
