import { type ReactNode, useMemo } from 'react'
import { composeShareData, getStickerLink } from '@/features/sharing/shareData'
import { failedToShare } from '@/features/sharing/slider/failedToShare'
import type { ClassicShareKey } from '@/features/sharing/slider/ShareModalSlider'
import { useShareSlider, usualShareKeys } from '@/features/sharing/slider/useShareSlider'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'

interface Props {
  /** The path of the shared page, without the leading "/". */
  slug: string
  title: string
  /**
   * `image` is the cover and `message` the description on the picture that is shared to Instagram. Without `image`
   * Instagram isn't offered.
   */
  image?: string
  message?: string
  /** The id of the shared record. */
  id?: string
  menuName?: string
  trackerData?: TrackingPart
  children: (openSheet: () => void) => ReactNode
}

/** Shares a premium page. `children` renders the button, and gets the function that opens the share sheet. */
export function CollectionShareButton(props: Props) {
  const { slug, title, image, id, trackerData } = props
  const { trackEvent } = useTracking()
  const menu = { menu_name: props.menuName?.toLowerCase() }
  // Memoized, because all links and events of one visit must have the same share id.
  const data = useMemo(
    () =>
      composeShareData({
        title,
        shareSlug: slug,
        urlShareSpace: 'space',
        message: t('common:share-install-lrvplus'),
      }),
    [slug, title],
  )

  const track = (name: string, context: Record<string, unknown>) =>
    trackEvent({
      ...trackerData,
      name,
      card: CardTypes.POPUP,
      context: { ...context, ...menu, share_id: data.shareID },
    })
  const slider = useShareSlider({
    getData: () => data,
    config: image ? keysWithInstagram : usualShareKeys,
    card: {
      type: 'COLLECTION',
      slug,
      title,
      image,
      description: props.message,
      shareUrl: getStickerLink(slug, data.shareID),
    },
    onPhoneSheet: () =>
      trackEvent({
        name: EventTypes.CLICK_MORE_SHARE_OPTIONS,
        context: { share_id: data.shareID },
      }),
    // The analytics service expects the misspelt name `souce` in this event.
    onShare: medium => track(EventTypes.CLICK_SHARE, { souce: id, medium }),
    onCopy: () => track(EventTypes.CLICK_COPY_TO_CLIPBOARD, { source: id }),
    onFailure: failedToShare,
  })
  const open = () => {
    trackEvent({
      ...trackerData,
      name: EventTypes.CLICK_SHOW_SHARE,
      context: { source: id, ...menu },
    })
    slider.showModalSlider()
  }

  return (
    <>
      {props.children(open)}
      {slider.shareModalSlider}
      {slider.instagramStoriesShareModalSlider}
    </>
  )
}

const keysWithInstagram = new Set<ClassicShareKey>(['INSTAGRAM', ...usualShareKeys])
