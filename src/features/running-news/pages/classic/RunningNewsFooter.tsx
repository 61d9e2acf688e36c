import { type ReactNode, useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { getOwnerSlug, getStoryPath } from '@/core/records/cardRecords'
import { ReactionHandlerActions } from '@/features/comments/ReactionHandlerActions'
import { directShareHandler } from '@/features/sharing/directShareHandler'
import { InstagramStoryShareModal } from '@/features/sharing/instagram/InstagramStoryShareModal'
import { isCancelled } from '@/features/sharing/slider/failedToShare'
import { generateShareDefaultData, ShareMessageType } from '@/features/sharing/taggedShareData'
import { useStackNavigation } from '@/navigation/routes'
import { useAlert } from '@/shell/alerts/first'
import { generateShareID, generateShareLink } from '@/shell/sharedUtils'
import { t } from '@/shell/texts'
import { CardTypes, EventTypes } from '@/tracking/constants'
import { TrackableItem } from '@/tracking/impressions/ScrollTrackingProvider'
import { useTracking } from '@/tracking/layer'
import { Icon, Text, View } from '@/uikit'
import type { ThreadEntry } from './chooseCardMedia'

interface Props {
  content: ThreadEntry
  context?: Record<string, unknown>
  card?: string
  disableComment?: boolean
  disableLike?: boolean
  /** Opens the caller's share sheet. */
  toggleShareModal: () => void
}

/** The buttons of an entry in a classic timeline. */
export function RunningNewsFooter(props: Props) {
  const { content, context, card = CardTypes.SINGLE_CARD } = props
  const { trackEvent } = useTracking({ card, context })
  const { triggerAlert } = useAlert()
  const [instagram, setInstagram] = useState<{ shareUrl: string; isVisible: boolean }>()

  const share = async (medium: 'whatsapp' | 'copy-to-clipboard') => {
    const shareID = generateShareID()
    const data = generateShareDefaultData(getShareData(content), shareID, medium)
    const hasWorked = await directShareHandler(data, medium).then(
      () => true,
      error => {
        if (isCancelled(error)) return
        const message = t('common:error.story-share.content', 'Maaf share story gagal')
        triggerAlert({ message, variant: 'danger', position: 'sticky' })
      },
    )
    if (medium === 'whatsapp') {
      trackEvent({ name: EventTypes.CLICK_SHARE, context: { medium, share_id: shareID } })
    } else if (hasWorked) {
      trackEvent({ name: EventTypes.CLICK_COPY_TO_CLIPBOARD, context: { share_id: shareID } })
      const message = t('common:url-copied-successfully', 'URL berhasil disalin')
      triggerAlert({ message, variant: 'success', position: 'sticky' })
    }
  }
  const shareToInstagram = () => {
    const shareID = generateShareID()
    const shareContext = { medium: 'instagram_story', share_id: shareID }
    trackEvent({ name: EventTypes.CLICK_SHARE, context: shareContext })
    const path = getStoryPath(content)
    const shareUrl = generateShareLink({ path, shareID, medium: 'instagram-story' })
    setInstagram({ shareUrl, isVisible: true })
  }
  const withImpression = (name: string, medium: string, button: ReactNode) => (
    <TrackableItem
      id={`quick-post-card-footer-${name}-${content.id}`}
      trackData={{ name: EventTypes.SCROLL_VIEW_SHARE, card, context: { ...context, medium } }}
    >
      {button}
    </TrackableItem>
  )

  return (
    <View flexDirection="row" flexAlignItems="center" marginTop={8} marginX={-8}>
      {!props.disableLike && <LikeButton content={content} onTap={name => trackEvent({ name })} />}
      {!props.disableComment && <CommentButton content={content} context={context} />}
      <View flex={1} />
      {withImpression(
        'whatsapp',
        'whatsapp',
        <ActionIcon name="sosmed-whatsapp" label="WhatsApp" action={() => share('whatsapp')} />,
      )}
      {withImpression(
        'copy',
        'copy-url',
        <ActionIcon name="copy" label="Salin tautan" action={() => share('copy-to-clipboard')} />,
      )}
      {content.__typename === 'Story' &&
        withImpression(
          'instagram',
          'instagram_story',
          <ActionIcon name="sosmed-instagram" label="Instagram" action={shareToInstagram} />,
        )}
      <ActionIcon name="send" label="Bagikan" action={props.toggleShareModal} />
      {instagram && (
        <InstagramStoryShareModal
          {...instagram}
          type="STORY"
          slug={content.slug}
          handleSwipeClosed={() => setInstagram({ ...instagram, isVisible: false })}
        />
      )}
    </View>
  )
}

/** The end of a slug is enough to find the entry, and the message stays short. */
function getShareData(entry: ThreadEntry) {
  const section = entry.__typename === 'QuickStory' ? 'quickpost' : getOwnerSlug(entry)
  return {
    path: `/${section}/${entry.slug.split('-').pop()}`,
    title: entry.title ?? '',
    messageType: ShareMessageType.RUNNING_NEWS,
  }
}

const statisticOf = (entry: ThreadEntry) => ('statistic' in entry ? entry.statistic : undefined)

function LikeButton({ content, onTap }: { content: ThreadEntry; onTap: (event: string) => void }) {
  return (
    <ReactionHandlerActions
      objectID={content.id}
      objectType={content.__typename === 'QuickStory' ? 'QUICK_STORY' : 'STORY'}
      likeCount={statisticOf(content)?.likeCount}
    >
      {(isLiked, count, like, unlike) => (
        <ActionIcon
          name={isLiked ? 'like-active' : 'like'}
          label={isLiked ? 'Batal suka' : 'Suka'}
          tintColor={isLiked ? 'red' : 'primary'}
          value={count}
          action={() => {
            if (isLiked) unlike()
            else like()
            onTap(isLiked ? EventTypes.CLICK_UNLIKE_STORY : EventTypes.CLICK_LIKE_STORY)
          }}
        />
      )}
    </ReactionHandlerActions>
  )
}

function CommentButton({ content, context }: Pick<Props, 'content' | 'context'>) {
  const navigation = useStackNavigation()
  const { trackEvent } = useTracking({ context })
  const open = () => {
    const { slug } = content
    if (content.__typename === 'Story') {
      navigation.navigate('DetailComment', { author: getOwnerSlug(content), slug })
    } else navigation.navigate('QuickPostDetailComment', { slug })
    trackEvent({ name: EventTypes.CLICK_COMMENT })
  }
  const count = statisticOf(content)?.commentCount ?? 0
  return <ActionIcon name="comment" label="Komentar" value={count} action={open} />
}

interface ActionIconProps {
  name: string
  /** For screen readers. */
  label: string
  value?: number
  tintColor?: 'primary' | 'red'
  action: () => void
}

const ActionIcon = ({ name, label, value, tintColor = 'primary', action }: ActionIconProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    style={{ flexDirection: 'row', alignItems: 'center', gap: 8, padding: 8 }}
    onPress={action}
  >
    <Icon name={name} size="small" tintColor={tintColor} />
    {value !== undefined && <Text size="micro">{String(value)}</Text>}
  </TouchableOpacity>
)
