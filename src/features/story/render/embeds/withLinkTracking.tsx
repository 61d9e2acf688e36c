import type { ComponentType } from 'react'
import { CardNames, CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'

interface Embed {
  url: string
  onPushInAppBrowser?: (url: string) => void
}

/** Adds the prop `title` to an embed's component. It is sent in the event when the reader opens the embed's page. */
export function withLinkTracking<Props extends Embed>(View: ComponentType<Props>) {
  return function EmbedLinkView({ title, ...props }: Props & { title?: string }) {
    const { trackEvent, Track } = useTracking({
      card: CardTypes.BODY_CONTENT,
      context: { card_name: CardNames.EMBED_LINK },
    })
    const trackClick = (url: string) =>
      trackEvent({ name: EventTypes.CLICK_URL, context: { url_link: url, url_name: title } })
    return (
      <Track>
        <View {...(props as unknown as Props)} onPushInAppBrowser={trackClick} />
      </Track>
    )
  }
}
