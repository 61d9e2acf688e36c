import { useState } from 'react'
import { share } from '@/platform/share'
import { useAlert } from '@/shell/alerts/first'
import { generateShareLink, getShareMedium } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'
import { directShareHandler, type ShareMedium } from '../directShareHandler'
import type { InstagramContent } from '../instagram/InstagramCard'
import { InstagramStoryShareModal } from '../instagram/InstagramStoryShareModal'
import type { ShareData } from '../shareData'
import { type ClassicShareKey, ShareModalSlider } from './ShareModalSlider'

interface Options {
  data: ShareData
  /** The path of the shared page, without the leading "/". */
  shareSlug: string
  config: ReadonlySet<ClassicShareKey>
  /** What the picture for Instagram Stories shows. */
  card?: InstagramContent
  onPhoneSheet: () => void
  /** Also after an app has failed: the attempt counts. */
  onShare: (medium: string) => void
  onCopy: () => void
  onFailure: (error: unknown) => undefined
}

/** The classic share sheet with what its entries do. The caller tracks, and draws both sheets. */
export function useShareSlider({ data, shareSlug, config, card, ...tell }: Options) {
  const { triggerAlert } = useAlert()
  const [isOpen, setIsOpen] = useState(false)
  // A phone shows one sheet at a time, so Instagram's waits until the first one has gone.
  const [hasGone, setHasGone] = useState(true)
  const [wantsInstagram, setWantsInstagram] = useState(false)

  const confirmCopy = () => {
    tell.onCopy()
    triggerAlert({
      message: t('common:url-copied-successfully', 'URL berhasil disalin'),
      variant: 'success',
      position: 'sticky',
    })
  }
  const shareInApp = async (medium: ShareMedium) => {
    setIsOpen(false)
    const hasWorked = await directShareHandler(data, medium).then(() => true, tell.onFailure)
    if (medium === 'instagram') {
      tell.onShare('instagram_story')
      if (hasWorked) setWantsInstagram(true)
    } else if (medium !== 'copy-to-clipboard') tell.onShare(medium)
    else if (hasWorked) confirmCopy()
  }
  const shareOnPhone = async () => {
    tell.onPhoneSheet()
    const { title, message } = data
    // The message holds the link; given apart too, it would stand there twice.
    const result = await share.open({ title, message, subject: title }).catch(tell.onFailure)
    setIsOpen(false)
    if (!result?.isShared) return
    const medium = getShareMedium(result.target)
    if (medium === 'CopyToClipBoard') confirmCopy()
    else tell.onShare(medium.toLowerCase())
  }
  const shareActionHandler = (key: ClassicShareKey) =>
    key === 'OTHERS' ? shareOnPhone() : shareInApp(mediums[key])

  return {
    shareActionHandler,
    showModalSlider() {
      setIsOpen(true)
      setHasGone(false)
    },
    shareModalSlider: (
      <ShareModalSlider
        isVisible={isOpen}
        config={config}
        actionHandler={shareActionHandler}
        handleSwipeClosed={() => setIsOpen(false)}
        onModalHide={() => setHasGone(true)}
      />
    ),
    instagramStoriesShareModalSlider: card && (
      <InstagramStoryShareModal
        {...card}
        shareUrl={generateShareLink({
          path: `/${shareSlug}`,
          shareID: data.shareID,
          medium: 'instagram-story',
        })}
        isVisible={wantsInstagram && hasGone}
        handleSwipeClosed={() => setWantsInstagram(false)}
      />
    ),
  }
}

/** What every sheet offers. Instagram needs a picture. */
export const usualShareKeys: ReadonlySet<ClassicShareKey> = new Set([
  'FACEBOOK',
  'LINE',
  'TWITTER',
  'WHATSAPP',
  'COPY-TO-CLIPBOARD',
  'OTHERS',
])

const mediums = {
  INSTAGRAM: 'instagram',
  FACEBOOK: 'facebook',
  LINE: 'line',
  TWITTER: 'twitter',
  WHATSAPP: 'whatsapp',
  'COPY-TO-CLIPBOARD': 'copy-to-clipboard',
} as const
