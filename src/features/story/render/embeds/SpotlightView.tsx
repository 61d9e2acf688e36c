import type { ComponentProps } from 'react'
import { links } from '@/platform/links'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Spotlight } from '@/uikit'

/** A partner's block. Its logos lead out of the app. */
export function SpotlightView(props: Omit<ComponentProps<typeof Spotlight>, 'onClickBadge'>) {
  const { trackEvent } = useTracking()
  const open = (label: string | undefined, url: string) => {
    if (!url) return
    trackEvent({
      name: EventTypes.CLICK_BADGE,
      card: CardTypes.BODY_CONTENT,
      context: { label_name: label, url_link: url },
    })
    // Nothing on the phone may know the address: then the press leads nowhere.
    links.openURL(url).catch(() => {})
  }
  return <Spotlight {...props} onClickBadge={open} />
}
