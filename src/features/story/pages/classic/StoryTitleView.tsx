import type { ReactNode } from 'react'
import { StoryHelper } from '@/core/records/StoryHelper'
import type { LoadedStory } from '@/core/records/useStoryHandler'
import { BreakingNewsIcon } from '@/features/sharing/BreakingNewsIcon'
import { EventTypes } from '@/tracking/constants'
import { useTracking } from '@/tracking/layer'
import { Icon, LabelLink, Text, TouchMargin, useTheme, View } from '@/uikit'
import { StoryHelperV2 } from '../StoryHelperV2'
import { StoryAuthorAvatar } from './StoryAuthorAvatar'
import { StoryAuthorBadge } from './StoryAuthorBadge'
import { StoryDateRow } from './StoryDateRow'
import { StoryDisclaimer } from './StoryDisclaimer'

/** The header of a story: its channel, title, author and dates. */
export function StoryTitleView({ story }: { story: LoadedStory }) {
  const isPremium = StoryHelperV2.isLorvantaPlus(story)
  const isCentered = StoryHelperV2.isCleanView(story) && !isPremium
  const isOwnWriter = story.author?.isInternal || story.isPrivate || story.productInfo
  return (
    <View style={{ gap: 10 }}>
      {story.channel && (
        <View flexAlignItems={isCentered ? 'center' : 'flex-start'}>
          <ChannelLink channel={story.channel} />
        </View>
      )}
      <Badges story={story} />
      <View qaTag="story-title">
        <Text
          accessibilityRole="header"
          size="display-small"
          fontWeight="bold"
          textAlign={isCentered ? 'center' : undefined}
          qaTag="label-story-title"
        >
          {story.title}
        </Text>
      </View>
      <StoryAuthorAvatar story={story} />
      <StoryDateRow story={story} />
      {!isPremium && StoryHelperV2.isStoryUpdated(story) && (
        <View flexDirection="row" flexAlignItems="center" style={{ gap: 4 }}>
          <Icon name="clock" size="x-small" tintColor="secondary" />
          <Text size="micro" family="serif" italic>
            Diperbarui {StoryHelperV2.getStoryDate(story, 'UPDATE')}
          </Text>
        </View>
      )}
      {!story.publisher && !isPremium && !isOwnWriter && <StoryDisclaimer story={story} />}
    </View>
  )
}

function ChannelLink({ channel }: { channel: NonNullable<LoadedStory['channel']> }) {
  const { trackEvent } = useTracking()
  const trackClick = () =>
    trackEvent({ name: EventTypes.CLICK_CHANNEL, context: { additional_info: channel.id } })
  return (
    <LabelLink to={`/channel/${channel.slug}`} onClick={trackClick} qaTag="story-channel">
      <TouchMargin x={12} y={14} />
      <Text size="micro" fontWeight="bold" color="blue" textTransform="uppercase">
        {channel.name}
      </Text>
    </LabelLink>
  )
}

function Badges({ story }: { story: LoadedStory }) {
  const { type } = useTheme()
  const isPinned = StoryHelperV2.isBreakingNews(story) && story.collection?.isPinned
  const label = StoryHelperV2.isLorvantaPlus(story)
    ? undefined
    : StoryHelper.getStoryAuthorLabel(story)
  const badges: ReactNode[] = []
  if (isPinned && !StoryHelperV2.isDeletedStory(story)) {
    const logo = type === 'dark' ? 'white' : 'color'
    badges.push(<BreakingNewsIcon key="breaking-news" size="medium" type={logo} />)
  }
  if (label) badges.push(<StoryAuthorBadge key="author" label={label} />)
  if (badges.length === 0) return null
  return (
    <View
      flexDirection="row"
      flexAlignItems="center"
      flexJustifyContent={StoryHelperV2.isCleanView(story) ? 'center' : 'flex-start'}
      style={{ gap: 12 }}
    >
      {badges}
    </View>
  )
}
