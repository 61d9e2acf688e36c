import type { ShareTarget } from '@/platform/share'
import { share } from '@/platform/share'
import { useAlert } from '@/shell/alerts/second'
import { getShareMedium } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'
import { CardNames, EventTypes } from '@/tracking/constants'
import { type TrackingPart, useTracking } from '@/tracking/layer'
import { useBottomSheetContext } from '@/uikit2'
import { directShareHandler, type ShareMedium } from '../directShareHandler'
import { composeShareData, getStickerLink, type ShareData, type ShareOptions } from '../shareData'
import { isCancelled } from '../slider/failedToShare'
import type { ShareKey } from './getShareItems'
import { InstagramStoryContent } from './instagram/InstagramStoryContent'
import { MoreView } from './MoreView'

export interface ShareSheetOptions extends ShareOptions {
  /** The type and slug of the content, for the picture that is shared to Instagram. */
  type?: string
  slug?: string
  image?: string
  description?: string
  /** Added to every event of a share. */
  trackingData?: TrackingPart
}

/** Shares a piece of content in the default interface. */
export function useShareSheet(options: ShareSheetOptions) {
  const { trackEvent } = useTracking()
  const { triggerAlert } = useAlert()
  const { bottomSheetRef } = useBottomSheetContext()
  const closeSheet = () => bottomSheetRef?.current?.dismiss()

  const track = (name: string, context: Record<string, unknown>) => {
    const { trackingData } = options
    trackEvent({ ...trackingData, name, context: { ...context, ...trackingData?.context } })
  }
  const reportCopy = ({ shareID }: ShareData) => {
    track(EventTypes.CLICK_COPY_TO_CLIPBOARD, {
      share_id: shareID,
      card_name: CardNames.INFORMATION_CARD,
    })
    triggerAlert({
      message: t('common:url-copied-successfully', 'URL berhasil disalin'),
      variant: 'success',
      position: 'sticky',
    })
  }
  const reportShare = ({ shareID }: ShareData, medium: string) =>
    track(EventTypes.CLICK_SHARE, {
      medium,
      share_id: shareID,
      card_name: CardNames.INFORMATION_CARD,
    })
  const reportFailure = (error: unknown) => {
    closeSheet()
    if (isCancelled(error)) return
    triggerAlert({
      message: t('common:error.story-share.content', 'Maaf share konten gagal'),
      variant: 'danger',
      position: 'sticky',
    })
  }

  const showInstagram = ({ shareID }: ShareData) => {
    const { type, slug, shareSlug, image, title, description } = options
    if (!type || !slug) return closeSheet()
    const shareUrl = getStickerLink(shareSlug, shareID)
    bottomSheetRef?.current?.present({
      Component: InstagramStoryContent,
      props: { type, slug, image, title, description, shareUrl, handleSwipeClosed: closeSheet },
      options: { mode: 'fixed-height', height: '50%' },
    })
  }

  const shareInApp = async (data: ShareData, medium: ShareMedium) => {
    let hasFailed = false
    await directShareHandler(data, medium).catch(error => {
      hasFailed = true
      reportFailure(error)
    })
    if (medium === 'instagram' && !hasFailed) showInstagram(data)
    else closeSheet()
    // `CLICK_SHARE` is also sent for a failed share, because it counts attempts. A copy is only reported if it worked.
    if (medium !== 'copy-to-clipboard') reportShare(data, eventMediums[medium] ?? medium)
    else if (!hasFailed) reportCopy(data)
  }

  const shareOnPhone = async (data: ShareData) => {
    track(EventTypes.CLICK_MORE_SHARE_OPTIONS, { share_id: data.shareID })
    const { title, message } = data
    try {
      const result = await share.open({ title, message, subject: title })
      if (!result.isShared) return
      const medium = getShareMedium(result.target)
      if (medium === 'CopyToClipBoard') reportCopy(data)
      else reportShare(data, medium === 'Line' ? 'others' : medium.toLowerCase())
    } catch (error) {
      reportFailure(error)
    } finally {
      closeSheet()
    }
  }

  const showSheet = (data: ShareData) => {
    track(EventTypes.CLICK_SHOW_SHARE, { share_id: data.shareID })
    const props = {
      shareConfig: options.image ? sheetMediaWithPicture : sheetMedia,
      shareActionHandler: (key: ShareKey) => run(key, data),
    }
    bottomSheetRef?.current?.present({
      Component: MoreView,
      props,
      options: { mode: 'dynamic', maxHeight: 400 },
    })
  }

  const run = (key: ShareKey, data: ShareData) => {
    if (key === 'MORE') showSheet(data)
    else if (key === 'OTHERS') shareOnPhone(data)
    else shareInApp(data, mediums[key])
  }

  return {
    shareActionHandler: (key: ShareKey) => run(key, composeShareData(options)),
    showModalSlider: () => showSheet(composeShareData(options)),
  }
}

const mediums = {
  INSTAGRAM: 'instagram',
  FACEBOOK: 'facebook',
  TWITTER: 'twitter',
  WHATSAPP: 'whatsapp',
  'COPY-TO-CLIPBOARD': 'copy-to-clipboard',
} as const satisfies Partial<Record<ShareKey, ShareTarget | 'copy-to-clipboard'>>

const eventMediums: Partial<Record<ShareMedium, string>> = { instagram: 'instagram_story' }

const sheetMedia: ReadonlySet<ShareKey> = new Set([
  'FACEBOOK',
  'TWITTER',
  'WHATSAPP',
  'COPY-TO-CLIPBOARD',
  'OTHERS',
])
const sheetMediaWithPicture: ReadonlySet<ShareKey> = new Set(['INSTAGRAM', ...sheetMedia])
