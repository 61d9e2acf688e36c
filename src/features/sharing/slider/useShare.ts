import { useMemo } from 'react'
import { useAlert } from '@/shell/alerts/first'
import { t } from '@/shell/texts'
import { CardNames, EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'
import { composeShareData, getStickerLink, type ShareOptions } from '../shareData'
import { isCancelled } from './failedToShare'
import type { ClassicShareKey } from './ShareModalSlider'
import { useShareSlider, usualShareKeys } from './useShareSlider'

export interface ClassicShareOptions extends ShareOptions {
  /** The type and slug of the content, for the picture that is shared to Instagram. */
  type?: string
  slug?: string
  image?: string
  /** Replaces the default entries of the sheet. */
  config?: ReadonlySet<ClassicShareKey>
  /** Added to every event of a share. */
  trackingData?: TrackingPart
}

/** Shares a piece of content, from pages with the classic components (`uikit`). */
export function useShare(options: ClassicShareOptions) {
  const { title, shareSlug, message, urlShareSpace, captionSpace } = options
  const { type, slug, image, trackingData } = options
  const { trackEvent } = useTracking()
  const { triggerAlert } = useAlert()
  // Memoized, so that the link and the events have the same share id.
  const data = useMemo(
    () => composeShareData({ title, shareSlug, message, urlShareSpace, captionSpace }),
    [title, shareSlug, message, urlShareSpace, captionSpace],
  )

  const track = (name: string, context?: Record<string, unknown>) =>
    trackEvent({
      ...trackingData,
      name,
      context: { share_id: data.shareID, ...context, ...trackingData?.context },
    })
  const card_name = CardNames.INFORMATION_CARD
  const shareUrl = getStickerLink(shareSlug, data.shareID)
  const slider = useShareSlider({
    getData: () => data,
    config: options.config ?? (image ? keysWithInstagram : usualShareKeys),
    card: type && slug ? { type, slug, image, title, shareUrl } : undefined,
    onPhoneSheet: () => track(EventTypes.CLICK_MORE_SHARE_OPTIONS),
    onShare: medium => track(EventTypes.CLICK_SHARE, { medium, card_name }),
    onCopy: () => track(EventTypes.CLICK_COPY_TO_CLIPBOARD, { card_name }),
    onFailure(error) {
      if (isCancelled(error)) return
      triggerAlert({
        message: t('common:error.story-share.content', 'Maaf share story gagal'),
        variant: 'danger',
        position: 'sticky',
      })
    },
  })

  return {
    ...slider,
    showModalSlider() {
      track(EventTypes.CLICK_SHOW_SHARE)
      slider.showModalSlider()
    },
  }
}

const keysWithInstagram = new Set<ClassicShareKey>([...usualShareKeys, 'INSTAGRAM'])
