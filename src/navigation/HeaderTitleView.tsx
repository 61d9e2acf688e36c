import { useRoute } from '@react-navigation/native'
import { useFindChannelBySlugQuery } from '@/features/channels/operations/FindChannelBySlugQuery'
import { Image, Text, useTheme, useUikit, View } from '@/uikit2'
import { AnimatedImageTransition } from './AnimatedImageTransition'
import type { AnimatedConfig } from './animatedConfig'

interface Props {
  /** The screen's title, or the name of its route when it has none. */
  children?: string
  animatedConfig?: AnimatedConfig
}

const logoOverCover = 'assets/logos/lorvanta-new-dark.png'
const premiumLogo = 'assets/logos/lorvantaplus-logo-2022.png'
const premiumLogoOverCover = 'assets/logos/lorvantaplus-new-white-png.png'

/** The navigator and pages with a cover call this as a function, so it must stay free of hooks. */
export function HeaderTitleView(props: Props) {
  'use no memo'
  return (
    <View flex={1} flexAlignItems="center" flexJustifyContent="center">
      <Title {...props} />
    </View>
  )
}

function Title({ children, animatedConfig }: Props) {
  const route = useRoute()
  const logo = `assets/logos/lorvanta-new-${useTheme().type}.png`
  switch (route.name) {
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
    case 'DetailChannel':
      return <ChannelTitle slug={(route.params as { slug: string }).slug} />
    default:
      if (children === route.name) return <AnimatedImageTransition image={[logo, logo]} />
      return <TextTitle>{children}</TextTitle>
  }
}

function ChannelTitle({ slug }: { slug: string }) {
  const { toCDN } = useUikit()
  const { type } = useTheme()
  const { data } = useFindChannelBySlugQuery({
    variables: { slug },
    context: { persistedQuery: true },
    notifyOnNetworkStatusChange: true,
  })
  const channel = data?.FindChannelBySlug
  if (!channel) return null
  const logo = type === 'dark' ? channel.config?.darkLogoMedia : channel.config?.logoMedia
  if (!logo) return <TextTitle>{channel.name}</TextTitle>
  const hasSize = Boolean(logo.width && logo.height)
  return (
    <Image
      background={toCDN(logo.externalURL, 'best', 200)}
      height={32}
      aspectRatio={hasSize ? [Number(logo.width), Number(logo.height)] : [16, 9]}
      objectFit="contain"
      defaultBackground="transparent"
    />
  )
}

const TextTitle = ({ children }: { children?: string | null }) => (
  <Text fontWeight="bold" textAlign="center" numberOfLines={1}>
    {children}
  </Text>
)
