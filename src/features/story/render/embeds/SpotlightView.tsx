import type { ComponentProps } from 'react'
import { useOpenAddress } from '@/navigation/useOpenAddress'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Spotlight } from '@/uikit'

/** A sponsored block. Its logos link to the sponsors' sites. */
export function SpotlightView(props: Omit<ComponentProps<typeof Spotlight>, 'onClickBadge'>) {
  const { trackEvent } = useTracking()
  const openAddress = useOpenAddress()
  const open = (label: string | undefined, url: string) => {
    if (!url) return
    trackEvent({
      name: EventTypes.CLICK_BADGE,
      card: CardTypes.BODY_CONTENT,
      context: { label_name: label, url_link: url },
    })
    openAddress(url)
  }
  return <Spotlight {...props} onClickBadge={open} />
}
