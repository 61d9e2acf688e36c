import { useFindChannelBySlugQuery } from '@/features/channels/operations/FindChannelBySlugQuery'
import { HeaderTitleView } from '@/navigation/HeaderTitleView'
import { useRouteParams } from '@/navigation/routes'
import { Image, useTheme, useUikit } from '@/uikit2'

/** A channel's logo for the current theme, or its name. */
export function ChannelTitle() {
  const { slug } = useRouteParams<'DetailChannel'>()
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
  if (!logo) return <HeaderTitleView>{channel.name ?? ''}</HeaderTitleView>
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
