import type { ReactNode } from 'react'
import type { CollectionSimple } from '@/core/data/types'
import { CardNames, CardTypes, EventTypes, StoryTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { TrackableItem } from '@/tracking/impressions/ScrollTrackingProvider'
import { useTracking } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import {
  RunningNewsCard,
  type RunningNewsContentData,
  RunningNewsContentDataBuilder,
  useTheme,
  View,
} from '@/uikit'
import type { ThreadStory } from '../../useFindPrevNextContentFeedByCollectionSlug'
import { getPinTrackingContext, type Position } from './placement'
import { runningNewscontentDataFromQuickStoryOrStoryFragment } from './runningNewscontentDataFromQuickStoryOrStoryFragment'
import { TIMELINE_LENGTH, useTimelineEntries } from './useTimelineEntries'
import { ViewMoreButton } from './ViewMoreButton'

interface Props {
  index: number
  collection?: CollectionSimple | null
  story?: ThreadStory | null
  position?: Position
  isRefreshing?: boolean
}

/** A few entries of a thread on a timeline. */
export function RunningNewsStories({ index, collection, story, position, isRefreshing }: Props) {
  const { trackEvent } = useTracking()
  const { entries, startsWithNewest, loading } = useTimelineEntries({
    collectionSlug: collection?.slug,
    story,
    isRefreshing,
  })
  if (loading) return <Placeholder />
  if (!entries) return null

  const isDetailStory = position === 'DETAIL_STORY'
  const thread = { additional_info: collection?.id, card_name: CardNames.BREAKING_NEWS_STORY }
  const pin = getPinTrackingContext(position, collection)
  const trackViewMore = () => {
    const storyContext = isDetailStory &&
      story?.__typename === 'Story' && {
        ...pin,
        story_id: story.id,
        story_type: generateStoryTypeFromStoryFragment(story),
      }
    trackEvent({ name: EventTypes.CLICK_LOAD_MORE, context: { ...thread, ...storyContext } })
  }

  const shown = entries.filter(
    entry => entry.__typename !== 'VideoStory' && entry.__typename !== 'AudioStory',
  )
  return (
    <Box qaTag="runningnews-compartment">
      {shown.map((entry, entryIndex) => {
        const context = {
          ...thread,
          ...pin,
          object_position: entryIndex + 1,
          story_id: entry.id,
          story_type:
            entry.__typename === 'QuickStory' ? StoryTypes.QUICK_POST : StoryTypes.BREAKING_NEWS,
          source: isDetailStory ? story?.id : undefined,
        }
        return (
          <RunningNewsCardWrapper
            key={entry.id}
            id={entry.id}
            context={context}
            trackingIndex={index}
            isDetailStory={isDetailStory}
            isDetailQuickStory={position === 'DETAIL_QUICK_STORY'}
          >
            <RunningNewsCard
              content={composeContent(entry, {
                isRead: entry.id === story?.id,
                isLatest:
                  startsWithNewest && entry === entries[0] && entries.length === TIMELINE_LENGTH,
              })}
              handler={() => trackEvent({ name: EventTypes.CLICK_READ_STORY, context })}
            />
          </RunningNewsCardWrapper>
        )
      })}
      <ViewMoreButton slug={collection?.slug} onOpen={trackViewMore} />
    </Box>
  )
}

function composeContent(entry: ThreadStory, flags: { isRead: boolean; isLatest: boolean }) {
  const content = titleOnly(
    runningNewscontentDataFromQuickStoryOrStoryFragment(entry, contentOptions),
  )
  const large = content.addConfig('TITLE LARGE SIZE')
  const dated = flags.isLatest ? large.addConfig('LATEST') : large
  return flags.isRead ? dated.addConfig('HIGHLIGHTED').addLabel('CURRENTLY READ') : dated
}

const contentOptions = {
  useCustomTitle: true,
  useCustomDescription: true,
  formatDateOptions: {
    format: 'd MMM yyyy H:mm',
    options: { withTimeZoneSuffix: true, withAfterwardsCopyIfLessThanOneDay: true },
  },
}

const titleOnly = (content: RunningNewsContentData) =>
  content
    .addConfig('HIDE SUMMARY')
    .addConfig('HIDE AUTHOR')
    .addConfig('HIDE FOOTER')
    .addConfig('HIDE READ MORE')

const placeholderContent = titleOnly(RunningNewsContentDataBuilder()).addConfig('PLACEHOLDER')

const Placeholder = () => (
  <Box>
    {[1, 2, 3].map(key => (
      <View key={key} height={88}>
        <RunningNewsCard content={placeholderContent} />
      </View>
    ))}
  </Box>
)

function Box({ qaTag, children }: { qaTag?: string; children: ReactNode }) {
  const { common } = useTheme()
  return (
    <View
      qaTag={qaTag}
      marginX={20}
      marginBottom={20}
      paddingTop={12}
      borderRadius={8}
      backgroundColor={common.background.primary}
    >
      {children}
    </View>
  )
}

interface WrapperProps {
  id: string
  context: Record<string, unknown>
  trackingIndex: number
  isDetailStory: boolean
  isDetailQuickStory: boolean
  children: ReactNode
}

/**
 * Sends the impression event of an entry. The page of a quick post is no list, so `TrackableItem` measures whether the
 * entry is visible.
 */
function RunningNewsCardWrapper({ context, children, ...props }: WrapperProps) {
  const id = `${props.id}running_news_sstory`
  const name = EventTypes.SCROLL_VIEW_STORY
  const card = CardTypes.BREAKING_NEWS_CARD
  return props.isDetailQuickStory ? (
    <TrackableItem id={id} trackData={{ name, card, context }}>
      {children}
    </TrackableItem>
  ) : (
    <ScrollTracking
      id={id}
      index={props.trackingIndex}
      scrollType={name}
      card={card}
      context={context}
      itemPositionPercentage={props.isDetailStory ? 80 : undefined}
    >
      {children}
    </ScrollTracking>
  )
}
