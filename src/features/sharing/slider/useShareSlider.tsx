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
  /** Without a medium it is for the phone's own sheet. Nothing, while the content is missing. */
  getData: (medium?: ShareMedium) => ShareData | undefined
  config: ReadonlySet<ClassicShareKey>
  /** What the picture for Instagram Stories shows, and the link on its sticker. */
  card?: InstagramShare
  /** For a caller that shows and hides the sheet itself. */
  sheet?: { isVisible: boolean; close: () => void }
  /** A reader who comes back from the phone's sheet without having shared may choose again. */
  staysOpen?: boolean
  onPhoneSheet?: () => void
  /** Also after an app has failed: the attempt counts. */
  onShare: (medium: string) => void
  onCopy: () => void
  onFailure: (error: unknown) => undefined
  onMissing?: () => void
}

/** The classic share sheet with what its entries do. The caller tracks, and draws both sheets. */
export function useShareSlider({ getData, config, card, sheet, staysOpen, ...tell }: Options) {
  const { triggerAlert } = useAlert()
  const [isOpen, setIsOpen] = useState(false)
  const isVisible = sheet?.isVisible ?? isOpen
  const close = () => (sheet ? sheet.close() : setIsOpen(false))
  // A phone shows one sheet at a time, so Instagram's waits until the first one has gone.
  const [hasGone, setHasGone] = useState(true)
  if (isVisible && hasGone) setHasGone(false)
  // The card is kept as it was chosen: its caller may go on to another share id meanwhile.
  const [instagram, setInstagram] = useState<InstagramShare & { isWanted: boolean }>()

  const confirmCopy = () => {
    tell.onCopy()
    triggerAlert({
      message: t('common:url-copied-successfully', 'URL berhasil disalin'),
      variant: 'success',
      position: 'sticky',
    })
  }
  const shareInApp = async (data: ShareData, medium: ShareMedium) => {
    close()
    const hasWorked = await directShareHandler(data, medium).then(() => true, tell.onFailure)
    if (medium === 'instagram') {
      tell.onShare('instagram_story')
      if (hasWorked && card) setInstagram({ ...card, isWanted: true })
    } else if (medium !== 'copy-to-clipboard') tell.onShare(medium)
    else if (hasWorked) confirmCopy()
  }
  const shareOnPhone = async ({ title, message }: ShareData) => {
    tell.onPhoneSheet?.()
    // The message holds the link; given apart too, it would stand there twice.
    const result = await share.open({ title, message, subject: title }).catch(tell.onFailure)
    if (result?.isShared || !staysOpen) close()
    if (!result?.isShared) return
    const medium = getShareMedium(result.target)
    if (medium === 'CopyToClipBoard') confirmCopy()
    else tell.onShare(medium.toLowerCase())
  }
  const shareActionHandler = (key: ClassicShareKey) => {
    const medium = mediums[key]
    const data = getData(medium)
    if (!data) tell.onMissing?.()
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
        onModalHide={() => setHasGone(true)}
      />
    ),
    instagramStoriesShareModalSlider: instagram && (
      <InstagramStoryShareModal
        {...instagram}
        isVisible={instagram.isWanted && hasGone}
        handleSwipeClosed={() => setInstagram({ ...instagram, isWanted: false })}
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

/** Every other key opens the phone's own sheet. */
const mediums: Partial<Record<ClassicShareKey, ShareMedium>> = {
  INSTAGRAM: 'instagram',
  FACEBOOK: 'facebook',
  LINE: 'line',
  TWITTER: 'twitter',
  WHATSAPP: 'whatsapp',
  'COPY-TO-CLIPBOARD': 'copy-to-clipboard',
}
