/*
 * Requests a topic's timeline in two steps: `fetchDates` gets a page of days with their story
 * counts, and `fetchStories` gets the stories of one such day. Both take the same `Timeline`,
 * whose order and refresh flag apply to either query. They turn a response without data into an
 * empty result, while a rejected query passes to the caller, which has to catch it.
 */
import type { ApolloClient } from '@apollo/client'
import { addDays } from 'date-fns'
import { CursorType, StorySortType } from '@/core/data/schemaTypes'
import type {
  FindAllStoryPublishedDateByTopicSlug,
  FindStoryMicroFeedByTopicSlug,
} from '@/core/data/types'
import FindAllStoryPublishedDateByTopicSlugQuery from '@/features/channels/operations/FindAllStoryPublishedDateByTopicSlugQuery'
import FindStoryFeedByTopicSlugQuery from '@/features/home/operations/FindStoryFeedByTopicSlugQuery'
import { settings } from '@/settings'
import type { DateSection } from './storiesDataReducer'

export const PAGE_SIZE = settings.RELEASE_STAGE === 'staging' ? 5 : 10

export type TimelineOrder = 'PUBLISHED_AT_DESC' | 'PUBLISHED_AT_ASC'

export interface Timeline {
  client: ApolloClient
  slug: string
  sortType: TimelineOrder
  /** After a refresh all queries skip the cache. */
  isRefreshed: boolean
}

const getFetchPolicy = ({ isRefreshed }: Timeline) => (isRefreshed ? 'network-only' : 'cache-first')

export async function fetchDates(timeline: Timeline, cursor: string) {
  const { client, slug, sortType } = timeline
  const { data } = await client.query<FindAllStoryPublishedDateByTopicSlug>({
    query: FindAllStoryPublishedDateByTopicSlugQuery.query,
    variables: { slug, size: PAGE_SIZE, cursorType: CursorType.PAGE, sortType, cursor },
    context: FindAllStoryPublishedDateByTopicSlugQuery.defaultContext,
    fetchPolicy: getFetchPolicy(timeline),
  })
  const { edges, cursorInfo } = data?.FindAllStoryPublishedDateByTopicSlug ?? {}
  // A next cursor counts only while `hasMore` is true. Otherwise the result is empty, which
  // `useDateTimeline` reads as the end of the days.
  return { dates: edges ?? [], nextCursor: (cursorInfo?.hasMore && cursorInfo.nextCursor) || '' }
}

/** Fetches the next stories of a day. */
export async function fetchStories(timeline: Timeline, day: DateSection, size = PAGE_SIZE) {
  const { client, slug, sortType } = timeline
  // With the newest first, a day without loaded stories starts from the following day and asks for
  // what is before it. With the oldest first, it starts from the previous day and asks for what is
  // after it. Once stories are loaded, the publication time of the last one is the cursor.
  const isNewestFirst = sortType === StorySortType.PUBLISHED_AT_DESC
  const { data } = await client.query<FindStoryMicroFeedByTopicSlug>({
    query: FindStoryFeedByTopicSlugQuery.microFeedQuery,
    variables: {
      slug,
      size,
      sortType,
      publishedDate: day.date,
      cursorType: isNewestFirst ? CursorType.BEFORE : CursorType.AFTER,
      cursor: day.data.at(-1)?.publishedAt ?? getCursorDay(day.date, isNewestFirst ? 1 : -1),
    },
    context: { persistedQuery: true },
    fetchPolicy: getFetchPolicy(timeline),
  })
  const { edges, cursorInfo } = data?.FindStoryFeedByTopicSlug ?? {}
  return { stories: edges ?? [], hasMore: Boolean(cursorInfo?.hasMore), count: cursorInfo?.count }
}

const getCursorDay = (date: string, days: number) => addDays(new Date(date), days).toISOString()
