import { type ReactNode, useMemo, useState } from 'react'
import { type ClassicShareKey, ShareModalSlider } from '@/features/sharing/classic/ShareModalSlider'
import { directShareHandler, type ShareMedium } from '@/features/sharing/directShareHandler'
import { InstagramStoryShareModal } from '@/features/sharing/instagram/InstagramStoryShareModal'
import { composeShareData } from '@/features/sharing/shareData'
import { dialogs } from '@/platform/dialogs'
import { share } from '@/platform/share'
import { useAlert } from '@/shell/alerts/first'
import { generateShareLink, getShareMedium } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'

interface Props {
  /** The path of the shared page, without the leading "/". */
  slug: string
  title: string
  /** The cover and the description of the card for Instagram, which isn't offered without a cover. */
  image?: string
  message?: string
  /** Of what is shared. */
  id: string
  trackerData?: TrackingPart
  children: (openSheet: () => void) => ReactNode
}

/** Shares a premium page, with the invitation to read it in the app. */
export function CollectionShareButton(props: Props) {
  const { slug, title, image, id, trackerData } = props
  const { trackEvent } = useTracking()
  const { triggerAlert } = useAlert()
  const [isOpen, setIsOpen] = useState(false)
  // Its sheet waits until the first one has gone: a phone shows one at a time.
  const [instagram, setInstagram] = useState<'chosen' | 'shown'>()
  // Every link and every event of one visit carries the same share id.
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

  const report = (name: string, context: Record<string, unknown>) =>
    trackEvent({
      ...trackerData,
      name,
      card: CardTypes.POPUP,
      context: { ...context, share_id: data.shareID },
    })
  // This event has always spelled its source so.
  const reportShare = (medium: string) => report(EventTypes.CLICK_SHARE, { souce: id, medium })
  const reportCopy = () => {
    report(EventTypes.CLICK_COPY_TO_CLIPBOARD, { source: id })
    triggerAlert({
      message: t('common:url-copied-successfully', 'URL berhasil disalin'),
      variant: 'success',
      position: 'sticky',
    })
  }

  const shareInApp = async (medium: ShareMedium) => {
    const hasWorked = await directShareHandler(data, medium).then(() => true, tellFailure)
    if (medium === 'instagram') {
      reportShare('instagram_story')
      if (hasWorked) setInstagram('chosen')
    } else if (medium !== 'copy-to-clipboard') reportShare(medium)
    else if (hasWorked) reportCopy()
  }
  const shareOnPhone = async () => {
    trackEvent({ name: EventTypes.CLICK_MORE_SHARE_OPTIONS, context: { share_id: data.shareID } })
    // The message holds the link; given apart too, it would stand there twice.
    const result = await share
      .open({ title, message: data.message, subject: title })
      .catch(tellFailure)
    if (!result?.isShared) return
    const medium = getShareMedium(result.target)
    if (medium === 'CopyToClipBoard') reportCopy()
    else reportShare(medium.toLowerCase())
  }
  const choose = async (key: ClassicShareKey) => {
    await (key === 'OTHERS' ? shareOnPhone() : shareInApp(mediums[key]))
    setIsOpen(false)
  }
  const open = () => {
    trackEvent({ ...trackerData, name: EventTypes.CLICK_SHOW_SHARE, context: { source: id } })
    setIsOpen(true)
  }

  return (
    <>
      {props.children(open)}
      <ShareModalSlider
        isVisible={isOpen}
        config={image ? sheetWithInstagram : sheet}
        actionHandler={choose}
        handleSwipeClosed={() => setIsOpen(false)}
        onModalHide={() => setInstagram(step => step && 'shown')}
      />
      <InstagramStoryShareModal
        type="COLLECTION"
        slug={slug}
        title={title}
        description={props.message}
        image={image}
        shareUrl={generateShareLink({
          path: `/${slug}`,
          shareID: data.shareID,
          medium: 'instagram-story',
        })}
        isVisible={instagram === 'shown'}
        handleSwipeClosed={() => setInstagram(undefined)}
      />
    </>
  )
}

const mediums = {
  INSTAGRAM: 'instagram',
  FACEBOOK: 'facebook',
  LINE: 'line',
  TWITTER: 'twitter',
  WHATSAPP: 'whatsapp',
  'COPY-TO-CLIPBOARD': 'copy-to-clipboard',
} as const

const sheet = new Set<ClassicShareKey>([
  'FACEBOOK',
  'LINE',
  'TWITTER',
  'WHATSAPP',
  'COPY-TO-CLIPBOARD',
  'OTHERS',
])
const sheetWithInstagram = new Set<ClassicShareKey>(['INSTAGRAM', ...sheet])

function tellFailure(error: unknown): undefined {
  if (error instanceof Error && error.message === 'User did not share') return
  dialogs.alert(
    t('common:failed', 'Gagal'),
    t('common:error.story-share.content', 'Maaf share story gagal'),
  )
}
