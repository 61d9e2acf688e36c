import { useState } from 'react'
import { toPlayableItem } from '@/features/media/audio/audioPlayerItem'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import type { TopicRecord } from '../topic/TopicRecord'
import type { TimelineOrder } from './timelineRequests'
import { useDateTimeline } from './useDateTimeline'

/** The names of the tabs in tracking events, by the index of the tab. */
export const tabValue = ['rangkum', 'konten'] as const
export const SUMMARY_TAB = 0
export const CONTENT_TAB = 1

export interface EditorsPickProps {
  topic: TopicRecord
  /** Its promise never rejects. */
  refetchTopic: () => Promise<unknown>
}

/** The state of an editors' pick's page, which has a tab for its summary and one for its stories by day. */
export function useGetEditorsPickTopicDetailData({ topic, refetchTopic }: EditorsPickProps) {
  const summary = topic.publishedSummary?.revisedSummary ?? ''
  const hasAudio = useFeature().isActive(FeatureFlagConstant.AUDIO_STORY)
  const [chosenTab, setChosenTab] = useState(summary ? SUMMARY_TAB : CONTENT_TAB)
  const tabIndex = summary ? chosenTab : CONTENT_TAB
  const [sortType, setSortType] = useState<TimelineOrder>('PUBLISHED_AT_DESC')
  const [refreshCount, setRefreshCount] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  const isEmpty = !summary && topic.storyCount === 0
  const timeline = useDateTimeline({
    slug: topic.slug,
    sortType,
    isShown: tabIndex === CONTENT_TAB && !isEmpty,
    refreshCount,
  })

  return {
    ...timeline,
    summary,
    audioItem: hasAudio ? toPlayableItem(topic.audioStory) : null,
    isEmpty,
    tabIndex,
    sortType,
    refreshing,
    onChangeTab: setChosenTab,
    onChangeSortType: setSortType,
    async onRefresh() {
      setRefreshing(true)
      setRefreshCount(count => count + 1)
      await refetchTopic()
      setRefreshing(false)
    },
  }
}
