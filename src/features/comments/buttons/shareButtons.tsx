import { useState } from 'react'
import type { StorySimple } from '@/core/data/types'
import { failedToShare } from '@/features/sharing/classic/failedToShare'
import { type ClassicShareKey, ShareModalSlider } from '@/features/sharing/classic/ShareModalSlider'
import {
  directShareHandler,
  type ShareMedium,
  shareToWhatsapp,
} from '@/features/sharing/directShareHandler'
import { InstagramStoryShareModal } from '@/features/sharing/instagram/InstagramStoryShareModal'
import { device } from '@/platform/device'
import { share } from '@/platform/share'
import { useAlert } from '@/shell/alerts/first'
import { generateShareID, getShareMedium } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { BarButton } from './BarButton'
import { composeStoryShare } from './composeStoryShare'

export function ShareStoryButton({ story }: { story: StorySimple }) {
  const { trackEvent } = useTracking()
  const { triggerAlert } = useAlert()
  const [sheet, setSheet] = useState<'OPTIONS' | 'INSTAGRAM'>()
  const [shareID, setShareID] = useState('')
  const close = () => setSheet(undefined)

  const open = () => {
    const id = generateShareID()
    trackEvent({ name: EventTypes.CLICK_SHOW_SHARE, context: { share_id: id } })
    setShareID(id)
    setSheet('OPTIONS')
  }
  const track = (name: string, context = {}) =>
    trackEvent({ name, context: { share_id: shareID, ...context } })
  const reportCopy = () => {
    track(EventTypes.CLICK_COPY_TO_CLIPBOARD)
    const message = t('common:url-copied-successfully', 'URL berhasil disalin')
    triggerAlert({ message, variant: 'success', position: 'sticky' })
  }

  const shareInApp = async (medium: ShareMedium) => {
    const data = composeStoryShare(story, shareID, medium)
    const hasWorked = await directShareHandler(data, medium).then(() => true, failedToShare)
    close()
    if (medium === 'copy-to-clipboard') return hasWorked && reportCopy()
    track(EventTypes.CLICK_SHARE, { medium: medium === 'instagram' ? 'instagram_story' : medium })
    if (medium !== 'instagram' || !hasWorked) return
    // iOS shows no sheet while another one is still leaving.
    setTimeout(() => setSheet('INSTAGRAM'), device.systemName === 'ios' ? 500 : 0)
  }
  const shareOnPhone = async () => {
    track(EventTypes.CLICK_MORE_SHARE_OPTIONS)
    const { title, message } = composeStoryShare(story, shareID)
    const result = await share.open({ title, message, subject: title }).catch(failedToShare)
    if (!result?.isShared) return
    const medium = getShareMedium(result.target)
    if (medium === 'CopyToClipBoard') reportCopy()
    else track(EventTypes.CLICK_SHARE, { medium: medium.toLowerCase() })
  }

  return (
    <>
      <BarButton qaTag="btn-share" icon="send" tintColor="primary" onPress={open} />
      <ShareModalSlider
        isVisible={sheet === 'OPTIONS'}
        config={options}
        handleSwipeClosed={close}
        actionHandler={key =>
          key === 'OTHERS' ? shareOnPhone() : shareInApp(key.toLowerCase() as Lowercase<typeof key>)
        }
      />
      <InstagramStoryShareModal
        type="STORY"
        slug={story.slug}
        shareUrl={composeStoryShare(story, shareID, 'instagram-story').url}
        isVisible={sheet === 'INSTAGRAM'}
        handleSwipeClosed={close}
      />
    </>
  )
}

const options = new Set<ClassicShareKey>([
  'INSTAGRAM',
  'FACEBOOK',
  'LINE',
  'TWITTER',
  'WHATSAPP',
  'COPY-TO-CLIPBOARD',
  'OTHERS',
])

export function QuickShareStoryButton({ story }: { story: StorySimple }) {
  const { trackEvent } = useTracking()
  const shareNow = () => {
    const shareID = generateShareID()
    const context = { medium: 'whatsapp', share_id: shareID }
    shareToWhatsapp(composeStoryShare(story, shareID, 'whatsapp'), () =>
      trackEvent({ name: EventTypes.CLICK_QUICK_SHARE, context }),
    ).catch(failedToShare)
  }
  return (
    <BarButton qaTag="btn-whatsapp-quick-share" icon="sosmed-whatsapp-green" onPress={shareNow} />
  )
}
