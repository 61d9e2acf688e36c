import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { type DateSection, storiesDataReducer, toDateSections } from './storiesDataReducer'
import { fetchDates, fetchStories, PAGE_SIZE, type TimelineOrder } from './timelineRequests'

interface Options {
  slug: string
  sortType: TimelineOrder
  isShown: boolean
  /** How often the reader has refreshed the page. */
  refreshCount: number
}

/** How many stories of the first day are shown if there are other days. */
const PREVIEW_SIZE = 2

/**
 * The days of a topic with their stories. A change of the options discards the days, and the responses that are still
 * pending. After a refresh the old days stay until the new ones have loaded.
 */
export function useDateTimeline({ slug, sortType, isShown, refreshCount }: Options) {
  const timeline = { client: useApolloClient(), slug, sortType, isRefreshed: refreshCount > 0 }
  const [days, dispatch] = useReducer(storiesDataReducer, [])
  const [status, setStatus] = useState<'loading' | 'failed' | 'idle'>('loading')
  const [nextCursor, setNextCursor] = useState('')
  const currentLoad = useRef({ isCancelled: false })

  const loadDates = async (
    cursor: string,
    loadedDays: DateSection[],
    afterFailure: typeof status = 'failed',
  ) => {
    const load = currentLoad.current
    setStatus('loading')
    const page = await fetchDates(timeline, cursor).catch(() => undefined)
    if (load.isCancelled) return
    if (!page) return setStatus(afterFailure)
    const sections = toDateSections(page.dates, loadedDays)
    if (loadedDays.length === 0 && sections.length > 0) sections[0] = await withPreview(sections)
    if (load.isCancelled) return
    const type = loadedDays.length > 0 ? 'APPEND_STORIES_DATA' : 'SET_STORIES_DATA'
    dispatch({ type, payload: sections })
    setNextCursor(page.nextCursor)
    setStatus('idle')
  }

  const withPreview = async ([first, ...others]: DateSection[]) => {
    const size = others.length > 0 ? PREVIEW_SIZE : PAGE_SIZE
    const page = await fetchStories(timeline, first, size).catch(() => undefined)
    if (!page?.stories.length) return first
    const storyCount = page.count ?? first.storyCount
    return { ...first, data: page.stories, hasMore: page.hasMore, storyCount, isExpanded: true }
  }

  const lastRefresh = useRef(refreshCount)
  const loadTimeline = useEffectEvent(() => {
    const isRefresh = lastRefresh.current !== refreshCount
    lastRefresh.current = refreshCount
    if (isRefresh && isShown) {
      // The pending requests for stories are discarded, so their days aren't loading any more.
      const payload = days.map(day => ({ ...day, loading: false }))
      dispatch({ type: 'SET_STORIES_DATA', payload })
      void loadDates('1', [], status === 'idle' ? 'idle' : 'failed')
      return
    }
    dispatch({ type: 'SET_STORIES_DATA', payload: [] })
    setNextCursor('')
    if (isShown) void loadDates('1', [])
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of any of these options loads the days again
  useEffect(() => {
    const load = { isCancelled: false }
    currentLoad.current = load
    loadTimeline()
    return () => {
      load.isCancelled = true
    }
  }, [slug, sortType, isShown, refreshCount])

  const update = ({ date }: DateSection, updates: Partial<DateSection>) =>
    dispatch({ type: 'UPDATE_STORY_ITEM', payload: { targetDate: date, updates } })

  const onLoadMoreStories = async (day: DateSection) => {
    const load = currentLoad.current
    update(day, { loading: true })
    const page = await fetchStories(timeline, day).catch(() => undefined)
    if (load.isCancelled) return
    const more = page && {
      data: [...day.data, ...page.stories],
      hasMore: page.hasMore,
      isExpanded: true,
    }
    update(day, { ...more, loading: false })
  }

  return {
    storiesData: days,
    isLoading: isShown && status === 'loading',
    /** The last request for a page of days has failed. */
    hasFailed: isShown && status === 'failed',
    hasMoreDates: nextCursor !== '',
    /** Fetches the next page of days, or the same page again after a failure. */
    onLoadMorePublishedDate: () => (nextCursor ? loadDates(nextCursor, days) : loadDates('1', [])),
    onLoadMoreStories,
    onToggleExpandButton(day: DateSection) {
      if (day.data.length > 0 || day.isExpanded) update(day, { isExpanded: !day.isExpanded })
      else void onLoadMoreStories(day)
    },
  }
}
