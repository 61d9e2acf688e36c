/*
 * Chooses a home, share, information or menu button by the header's `type` and fills it with data
 * of the record that `slug` names. Every button component runs its own query, so only the query
 * for the visible page is made. Apart from the campaign's, the buttons stay hidden until their
 * record is there, because they need its id. The home buttons differ in their tracking only and
 * share `HomeButton` for the rest.
 */
import type { StyleProp, ViewStyle } from 'react-native'
import { plainHook } from '@/core/data/queryHooks'
import { getOwnerSlug } from '@/core/records/cardRecords'
import FindCampaignByIDQuery from '@/core/records/FindCampaignByIDQuery'
import { useFindProfileBySlugQuery } from '@/core/records/FindProfileBySlugQuery'
import { useFindStoryBySlugQuery } from '@/core/records/FindStoryBySlugQuery'
import { useFindTopicBySlugQuery } from '@/core/records/FindTopicBySlugQuery'
import { useFindChannelBySlugQuery } from '@/features/channels/operations/FindChannelBySlugQuery'
import { HeaderMoreButtonView } from '@/features/comments/classic/HeaderMoreButtonView'
import { goToHomeAction } from '@/navigation/goToHomeAction'
import { generateStoryTypeFromStoryFragment } from '@/shell/sharedUtils'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon } from '@/uikit'
import { HeaderButton } from './HeaderButton'
import { HeaderShareButton } from './HeaderShareButton'
import type { HeaderPartProps } from './headerProps'

interface Props extends HeaderPartProps {
  /**
   * Required here, so the caller has to check it first. On the campaign pages it holds the
   * campaign's id.
   */
  slug: string
  style?: StyleProp<ViewStyle>
}

/**
 * Made once for the module, so that every render calls the same hook.
 */
const useFindCampaignByIDQuery = plainHook(FindCampaignByIDQuery)

/**
 * The right header button on the pages of a story, channel, topic, campaign and profile. For topics and profiles, the
 * record decides which button it is.
 */
export function HeaderRecordButton(props: Props) {
  switch (props.type) {
    case 'DETAIL_STORY':
      return <StoryHomeButton {...props} />
    case 'CHANNEL':
      return <ChannelShareButton {...props} />
    case 'TOPIC':
      return <TopicButton {...props} />
    case 'USER_CAMPAIGN':
    case 'CAMPAIGN_LEADERBOARD':
      return <CampaignInformation {...props} />
    case 'PROFILE':
      return <ProfileButton {...props} />
    default:
      return null
  }
}

/**
 * `onPress` is the caller's tracking, not the navigation. It runs first, while the page that the
 * event describes is still open.
 */
function HomeButton({ onPress, navigation }: Props & { onPress: () => void }) {
  const goHome = () => {
    onPress()
    navigation.dispatch(goToHomeAction)
  }
  return (
    <HeaderButton name="btn-home" onPress={goHome}>
      <Icon name="home" tintColor="primary" />
    </HeaderButton>
  )
}

/**
 * The story page gets a way home in place of a share button. The query reads only the cache, so
 * the button appears once the story is there and never sends a request itself.
 */
function StoryHomeButton(props: Props) {
  const { trackEvent } = useTracking({ page: PageTypes.DETAIL_STORY, card: CardTypes.HEADER })
  const { data, loading } = useFindStoryBySlugQuery({
    variables: { slug: props.slug },
    fetchPolicy: 'cache-only',
  })
  const story = data?.FindStoryBySlug
  if (!story || loading) return null
  const track = () =>
    trackEvent({
      name: EventTypes.CLICK_HOME,
      articleId: story.id,
      context: {
        paid_story: story.productInfo ? 'yes' : 'no',
        source: story.id,
        story_id: story.id,
        story_type: generateStoryTypeFromStoryFragment(story),
      },
    })
  return <HomeButton {...props} onPress={track} />
}

function ChannelShareButton({ slug }: Props) {
  const { data, loading, error } = useFindChannelBySlugQuery({
    variables: { slug },
    context: { persistedQuery: true },
  })
  // Data can be present while a request is still running. The button is then visible but disabled
  // through `loading`, and it disappears only without a channel or after an error.
  const channel = data?.FindChannelBySlug
  if (!channel || error) return null
  return (
    <HeaderShareButton
      shareSlug={`channel/${slug}`}
      title={channel.name ?? ''}
      loading={loading}
      trackingContext={{ page: PageTypes.DETAIL_CHANNEL, context: { source: channel.id } }}
    />
  )
}

/**
 * A topic has three outcomes: nothing for an editors' pick, a home button for a premium topic and
 * a share button for the others. The record must be loaded before the choice, or the button could
 * change under the reader's finger.
 */
function TopicButton(props: Props) {
  const { trackEvent } = useTracking({ page: PageTypes.DETAIL_TOPIC, card: CardTypes.HEADER })
  const { data, loading, error } = useFindTopicBySlugQuery({
    variables: { slug: props.slug },
    context: { persistedQuery: true },
  })
  const topic = data?.FindTopicBySlug
  if (loading || error || !topic || topic.isEditorsPick) return null
  // Both kinds of button send this context. A premium topic with the id '5' gives `{ source: '5',
  // premium_topic: 'yes' }`.
  const context = { source: topic.id, premium_topic: topic.isPremium ? 'yes' : 'no' }
  if (topic.isPremium) {
    const track = () => trackEvent({ name: EventTypes.CLICK_HOME, context })
    return <HomeButton {...props} onPress={track} />
  }
  return (
    <HeaderShareButton
      shareSlug={`topic/${props.slug}`}
      title={topic.name ?? ''}
      trackingContext={{ page: PageTypes.DETAIL_TOPIC, context }}
    />
  )
}

/**
 * Leads from a campaign to the story that belongs to it. Unlike the other buttons, this one is
 * visible while its query is running, and only an error hides it.
 */
function CampaignInformation({ slug, navigation }: Props) {
  const { trackEvent } = useTracking({
    page: PageTypes.CAMPAIGN_LEADERBOARD,
    card: CardTypes.HEADER,
  })
  const { data, error } = useFindCampaignByIDQuery({ variables: { campaignID: slug } })
  if (error) return null
  const story = data?.FindCampaignByID?.story
  const open = () => {
    trackEvent({ name: EventTypes.CLICK_CAMPAIGN_INFORMATION })
    // Until the story has loaded, or if the campaign has none, a press is tracked but opens
    // nothing.
    if (story) navigation.push('DetailStory', { author: getOwnerSlug(story), slug: story.slug })
  }
  return (
    <HeaderButton name="btn-info" onPress={open}>
      <Icon name="info" tintColor="primary" />
    </HeaderButton>
  )
}

/**
 * A user's profile gets the menu with more actions, any other profile a share button. `style`
 * affects only the latter. The shared address is the bare slug, without a prefix like the `topic/`
 * and `channel/` of the other pages.
 */
function ProfileButton({ slug, style }: Props) {
  const { data, loading, error } = useFindProfileBySlugQuery({ variables: { slug } })
  const profile = data?.FindProfileBySlug
  if (loading || error || !profile) return null
  if (profile.__typename === 'User') return <HeaderMoreButtonView userID={profile.id} />
  return (
    <HeaderShareButton
      shareSlug={slug}
      title={profile.name ?? ''}
      style={style}
      trackingContext={{ page: PageTypes.MEDIA_PROFILE, context: { source: profile.id } }}
    />
  )
}
