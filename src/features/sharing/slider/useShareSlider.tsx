import { useState } from 'react'
import { share } from '@/platform/share'
import { useAlert } from '@/shell/alerts/first'
import { getShareMedium } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'
import { directShareHandler, type ShareMedium } from '../directShareHandler'
import type { InstagramContent } from '../instagram/InstagramCard'
import { InstagramStoryShareModal } from '../instagram/InstagramStoryShareModal'
import type { ShareData } from '../shareData'
import { type ClassicShareKey, ShareModalSlider } from './ShareModalSlider'

type InstagramShare = InstagramContent & { shareUrl: string }

interface Options {
  /** Without `medium` the data is for the phone's share sheet. Returns undefined if the content is missing. */
  getData: (medium?: ShareMedium) => ShareData | undefined
  config: ReadonlySet<ClassicShareKey>
  /** The content of the picture for Instagram Stories, and the link on its sticker. */
  card?: InstagramShare
  /** For a caller that controls whether the sheet is visible. */
  sheet?: { isVisible: boolean; close: () => void }
  /** Keeps this sheet open when the reader closes the phone's share sheet without sharing. */
  staysOpen?: boolean
  onPhoneSheet?: () => void
  /** Also called if opening an app has failed, because the attempt counts. */
  onShare: (medium: string) => void
  onCopy: () => void
  onFailure: (error: unknown) => undefined
  onMissing?: () => void
}

/**
 * The classic share sheet with the actions of its entries. The caller sends the events, and renders `shareModalSlider`
 * and `instagramStoriesShareModalSlider`.
 */
export function useShareSlider({ getData, config, card, sheet, staysOpen, ...callbacks }: Options) {
  const { triggerAlert } = useAlert()
  const [isOpen, setIsOpen] = useState(false)
  const isVisible = sheet?.isVisible ?? isOpen
  const close = () => (sheet ? sheet.close() : setIsOpen(false))
  // Only one modal can be visible on a phone, so the Instagram sheet opens after `ShareModalSlider` has closed.
  const [isClosed, setIsClosed] = useState(true)
  if (isVisible && isClosed) setIsClosed(false)
  // A copy of `card` from the time of the tap. `onShare` may create a new share id, and with it a new `card`.
  const [instagram, setInstagram] = useState<InstagramShare & { isWanted: boolean }>()

  const confirmCopy = () => {
    callbacks.onCopy()
    triggerAlert({
      message: t('common:url-copied-successfully', 'URL berhasil disalin'),
      variant: 'success',
      position: 'sticky',
    })
  }
  const shareInApp = async (data: ShareData, medium: ShareMedium) => {
    close()
    const hasWorked = await directShareHandler(data, medium).then(() => true, callbacks.onFailure)
    if (medium === 'instagram') {
      callbacks.onShare('instagram_story')
      if (hasWorked && card) setInstagram({ ...card, isWanted: true })
    } else if (medium !== 'copy-to-clipboard') callbacks.onShare(medium)
    else if (hasWorked) confirmCopy()
  }
  const shareOnPhone = async ({ title, message }: ShareData) => {
    callbacks.onPhoneSheet?.()
    // The message contains the link. If it were passed as `url`, too, it would be shared twice.
    const result = await share.open({ title, message, subject: title }).catch(callbacks.onFailure)
    if (result?.isShared || !staysOpen) close()
    if (!result?.isShared) return
    const medium = getShareMedium(result.target)
    if (medium === 'CopyToClipBoard') confirmCopy()
    else callbacks.onShare(medium.toLowerCase())
  }
  const shareActionHandler = (key: ClassicShareKey) => {
    const medium = mediums[key]
    const data = getData(medium)
    if (!data) callbacks.onMissing?.()
    else if (medium) shareInApp(data, medium)
    else shareOnPhone(data)
  }

  return {
    shareActionHandler,
    showModalSlider: () => setIsOpen(true),
    shareModalSlider: (
      <ShareModalSlider
        isVisible={isVisible}
        config={config}
        actionHandler={shareActionHandler}
        handleSwipeClosed={close}
        onModalHide={() => setIsClosed(true)}
      />
    ),
    instagramStoriesShareModalSlider: instagram && (
      <InstagramStoryShareModal
        {...instagram}
        isVisible={instagram.isWanted && isClosed}
        handleSwipeClosed={() => setInstagram({ ...instagram, isWanted: false })}
      />
    ),
  }
}

/** The default entries of the sheet. Instagram isn't among them, because it needs a picture. */
export const usualShareKeys: ReadonlySet<ClassicShareKey> = new Set([
  'FACEBOOK',
  'LINE',
  'TWITTER',
  'WHATSAPP',
  'COPY-TO-CLIPBOARD',
  'OTHERS',
])

/** All other keys open the phone's share sheet. */
const mediums: Partial<Record<ClassicShareKey, ShareMedium>> = {
  INSTAGRAM: 'instagram',
  FACEBOOK: 'facebook',
  LINE: 'line',
  TWITTER: 'twitter',
  WHATSAPP: 'whatsapp',
  'COPY-TO-CLIPBOARD': 'copy-to-clipboard',
}
