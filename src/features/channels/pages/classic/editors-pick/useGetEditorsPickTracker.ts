import { useEffect, useState } from 'react'
import type { StoryMicro } from '@/core/data/types'
import { CardNames, CardTypes, EventTypes, ObjectCardTypes } from '@/tracking/constants'
import { getTrackedSortType } from '@/tracking/getTrackedSortType'
import { useTracking } from '@/tracking/layer'
import { generateStoryTypeFromStoryFragment } from '@/tracking/storyType'
import type { TimelineOrder } from './timelineRequests'
import { CONTENT_TAB, SUMMARY_TAB, tabValue } from './useGetEditorsPickTopicDetailData'

/** The events of an editors' pick's page. Each tab counts as a page view. */
export function useGetEditorsPickTracker(tabIndex: number, sortType: TimelineOrder) {
  const page = useTracking()
  const { trackEvent } = useTracking({
    card: CardTypes.EXPANDABLE_CARD,
    context: { card_name: CardNames.EDITORS_PICK, tab: tabValue[CONTENT_TAB] },
  })
  useEffect(() => page.trackEvent({ context: { tab: tabValue[tabIndex] } }), [page, tabIndex])

  const [seen] = useState(() => new Set<string>())
  const isFirstSight = (key: string) => !seen.has(key) && Boolean(seen.add(key))

  return {
    trackScrollViewStory(story: StoryMicro, index: number, sectionIndex: number) {
      if (!isFirstSight(story.id)) return
      trackEvent({
        name: EventTypes.SCROLL_VIEW_STORY,
        context: {
          date_group_position: sectionIndex + 1,
          object_position: index + 1,
          object_card_type: ObjectCardTypes.REGULAR,
          story_id: story.id,
          story_type: generateStoryTypeFromStoryFragment(story),
          sort_type: getTrackedSortType(sortType),
        },
      })
    },
    trackScrollViewSummary() {
      if (!isFirstSight('summary')) return
      page.trackEvent({
        name: EventTypes.SCROLL_VIEW_SUMMARY,
        card: CardTypes.SUMMARY_CARD,
        context: { tab: tabValue[SUMMARY_TAB] },
      })
    },
    trackClickExpandableButton: (isExpanded: boolean) =>
      trackEvent({ name: isExpanded ? EventTypes.CLICK_EXPAND : EventTypes.CLICK_COLLAPSE }),
    trackAutoLoadMore: () =>
      trackEvent({
        name: EventTypes.AUTO_LOAD_MORE,
        context: { load_more_type: 'published_date' },
      }),
    trackLoadMoreStory: () =>
      trackEvent({ name: EventTypes.CLICK_LOAD_MORE, context: { load_more_type: 'content' } }),
  }
}
