import type { ComponentProps } from 'react'
import { getWindowSize } from '@/platform/window'
import {
  matchFacebookURL,
  matchInstagramURL,
  matchTiktokURL,
  matchYoutubeURL,
  transformFacebookPermalink,
} from '@/shell/sharedUtils'
import { View } from '@/uikit2'
import { IframelyView } from './IframelyView'
import { YoutubeView } from './YoutubeView'

/** The post or video at a URL, as high as its content. */
export function getEmbedMedia(
  url: string,
  width = getWindowSize().width,
  onPushInAppBrowser?: () => void,
) {
  const embed = (props?: Partial<ComponentProps<typeof IframelyView>>) => (
    <View key={url} width="100%" flexAlignItems="center">
      <IframelyView
        url={url}
        width={width - 40}
        heightFromBodyOnly
        isNavigateClickWithLinking
        onPushInAppBrowser={onPushInAppBrowser}
        {...props}
      />
    </View>
  )
  if (matchTiktokURL(url)) return embed({ initialScale: 0.9 })
  if (matchInstagramURL(url)) return embed({ customCss: 'iframe {min-width: 200px!important}' })
  if (matchFacebookURL(url) || url.includes('facebook.com')) {
    return embed({ url: transformFacebookPermalink(url) ?? url })
  }
  // `YoutubeView` subtracts the text's margins from `width`.
  if (matchYoutubeURL(url)) return <YoutubeView key={url} url={url} width={width} />
  return embed()
}
