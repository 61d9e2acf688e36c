import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, TouchableOpacity } from 'react-native'
import type { StorySimple } from '@/core/data/types'
import { StoryHelper } from '@/core/records/StoryHelper'
import { directShareHandler, type ShareMedium } from '@/features/sharing/directShareHandler'
import { failedToShare } from '@/features/sharing/slider/failedToShare'
import { share } from '@/platform/share'
import {
  generateShareID,
  generateShareLink,
  generateShareMessage,
  generateStoryTypeFromStoryFragment,
  getShareMedium,
} from '@/shell/sharedUtils'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, ModalCard, Text, Thumbnail, useUikit, View } from '@/uikit'

interface Props {
  story: StorySimple
  onClose: () => void
  /** Called with the link for the sticker in an Instagram story. */
  triggerOpenInstagramShare: (shareUrl: string) => void
}

/** Invites a writer to share their new story. */
export function PopupShareContentModal(props: Props) {
  const { onClose } = props
  const { getUrl } = useUikit()
  const { trackEvent, shareTo, openShareSheet } = useShareInvitation(props)
  const close = () => {
    trackEvent({ name: EventTypes.CLICK_POPUP_CLOSE })
    onClose()
  }
  return (
    <ModalCard height="500" position="center" onClose={close}>
      <Thumbnail
        variant="square"
        size={200}
        src={getUrl('assets/logos/no-content.png')}
        backgroundColor="transparent"
      />
      <View marginTop={16}>
        <Text fontWeight="bold" textAlign="center">
          Tingkatkan Jumlah Pembaca
        </Text>
      </View>
      <View marginY={12}>
        <Text textAlign="center">Dapatkan lebih banyak pembaca dengan membagikan konten ini.</Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={{ maxWidth: '100%' }}
        contentContainerStyle={{ gap: 12 }}
      >
        {shareTargets.map(({ icon, tintColor, qaTag, medium }) => (
          <TouchableOpacity
            key={qaTag}
            accessibilityRole="button"
            accessibilityLabel={qaTag}
            testID={qaTag}
            onPress={() => (medium ? shareTo(medium) : openShareSheet())}
          >
            <Icon name={icon} size="large" tintColor={tintColor} />
          </TouchableOpacity>
        ))}
      </ScrollView>
    </ModalCard>
  )
}

interface ShareTarget {
  icon: string
  /** Only for icons without colours of their own. */
  tintColor?: 'primary'
  qaTag: string
  /** If undefined, the phone's share sheet opens. */
  medium?: ShareMedium
}

const shareTargets: ShareTarget[] = [
  { icon: 'sosmed-instagram-circle', qaTag: 'instagram-stories', medium: 'instagram' },
  { icon: 'sosmed-whatsapp-circle', qaTag: 'whatsapp' },
  { icon: 'sosmed-facebook-circle', qaTag: 'facebook', medium: 'facebook' },
  { icon: 'sosmed-twitter-new-circle', qaTag: 'twitter', medium: 'twitter' },
  {
    icon: 'copy-circle',
    tintColor: 'primary',
    qaTag: 'copy-link',
    medium: 'copy-to-clipboard',
  },
]

/** Shares the story. The link and the events have the same id, which is new each time the invitation opens. */
function useShareInvitation({ story, onClose, triggerOpenInstagramShare }: Props) {
  const [shareID] = useState(generateShareID)
  const { trackEvent } = useTracking({
    page: PageTypes.DETAIL_STORY,
    card: CardTypes.POPUP,
    articleId: story.id,
    context: { story_id: story.id, story_type: generateStoryTypeFromStoryFragment(story) },
  })
  const track = (name: string, context = {}) =>
    trackEvent({ name, context: { share_id: shareID, ...context } })
  const trackOpening = useEffectEvent(() => {
    track(EventTypes.VIEW_POPUP_SHARE)
  })
  useEffect(() => trackOpening(), [])

  const title = story.title ?? ''
  const composeShareData = (medium?: string) => {
    const url = generateShareLink({ path: StoryHelper.getStoryPath(story), shareID, medium })
    return { title, url, message: generateShareMessage(title, url) }
  }
  const trackShare = (medium: string) => track(EventTypes.CLICK_POPUP_SHARE, { medium })

  const shareTo = async (medium: ShareMedium) => {
    try {
      await directShareHandler({ ...composeShareData(medium), shareID }, medium)
    } catch (error) {
      return failedToShare(error)
    }
    onClose()
    if (medium === 'instagram') triggerOpenInstagramShare(composeShareData('instagram-story').url)
    if (medium === 'copy-to-clipboard') track(EventTypes.CLICK_COPY_TO_CLIPBOARD)
    else trackShare(medium === 'instagram' ? 'instagram_story' : medium)
  }

  const openShareSheet = async () => {
    try {
      // The message contains the link. If it were passed as `url`, too, it would be shared twice.
      const { message } = composeShareData()
      const result = await share.open({ title, message, subject: title })
      if (!result.isShared) return
      const medium = getShareMedium(result.target)
      if (medium === 'CopyToClipBoard') track(EventTypes.CLICK_COPY_TO_CLIPBOARD)
      else trackShare(medium)
    } catch (error) {
      failedToShare(error)
    }
  }
  return { trackEvent, shareTo, openShareSheet }
}
