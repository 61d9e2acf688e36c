import { useApolloClient } from '@apollo/client/react'
import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { type DateSection, storiesDataReducer, toDateSections } from './storiesDataReducer'
import { fetchDates, fetchStories, PAGE_SIZE, type TimelineOrder } from './timelineRequests'

interface Options {
  slug: string
  sortType: TimelineOrder
  isShown: boolean
  /** How often the reader has refreshed. */
  refreshCount: number
}

/** How many stories the first day shows of itself, when other days follow. */
const PREVIEW_SIZE = 2

/**
 * A topic's days with their stories. Any other option starts it anew, and drops what is still to come.
 * A refresh leaves the days until it has succeeded.
 */
export function useDateTimeline({ slug, sortType, isShown, refreshCount }: Options) {
  const timeline = { client: useApolloClient(), slug, sortType, isRefreshed: refreshCount > 0 }
  const [days, dispatch] = useReducer(storiesDataReducer, [])
  const [status, setStatus] = useState<'loading' | 'failed' | 'idle'>('loading')
  const [nextCursor, setNextCursor] = useState('')
  const run = useRef({ isOver: false })

  const loadDates = async (
    cursor: string,
    known: DateSection[],
    afterFailure: typeof status = 'failed',
  ) => {
    const own = run.current
    setStatus('loading')
    const page = await fetchDates(timeline, cursor).catch(() => undefined)
    if (own.isOver) return
    if (!page) return setStatus(afterFailure)
    const sections = toDateSections(page.dates, known)
    if (known.length === 0 && sections.length > 0) sections[0] = await withPreview(sections)
    if (own.isOver) return
    const type = known.length > 0 ? 'APPEND_STORIES_DATA' : 'SET_STORIES_DATA'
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
  const start = useEffectEvent(() => {
    const isRefresh = lastRefresh.current !== refreshCount
    lastRefresh.current = refreshCount
    if (isRefresh && isShown) {
      // Stories that were on their way won't arrive.
      const payload = days.map(day => ({ ...day, loading: false }))
      dispatch({ type: 'SET_STORIES_DATA', payload })
      void loadDates('1', [], status === 'idle' ? 'idle' : 'failed')
      return
    }
    dispatch({ type: 'SET_STORIES_DATA', payload: [] })
    setNextCursor('')
    if (isShown) void loadDates('1', [])
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them makes another timeline
  useEffect(() => {
    const own = { isOver: false }
    run.current = own
    start()
    return () => {
      own.isOver = true
    }
  }, [slug, sortType, isShown, refreshCount])

  const update = ({ date }: DateSection, updates: Partial<DateSection>) =>
    dispatch({ type: 'UPDATE_STORY_ITEM', payload: { targetDate: date, updates } })

  const onLoadMoreStories = async (day: DateSection) => {
    const own = run.current
    update(day, { loading: true })
    const page = await fetchStories(timeline, day).catch(() => undefined)
    if (own.isOver) return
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
    /** The first page of days, or a later one. */
    hasFailed: isShown && status === 'failed',
    hasMoreDates: nextCursor !== '',
    /** Also asks again for the page that has failed. */
    onLoadMorePublishedDate: () => (nextCursor ? loadDates(nextCursor, days) : loadDates('1', [])),
    onLoadMoreStories,
    onToggleExpandButton(day: DateSection) {
      if (day.data.length > 0 || day.isExpanded) update(day, { isExpanded: !day.isExpanded })
      else void onLoadMoreStories(day)
    },
  }
}
