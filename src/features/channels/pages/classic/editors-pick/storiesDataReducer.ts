import type { StoryMicro } from '@/core/data/types'

/** The stories of one day. They are fetched when the reader expands the day. Only the first day starts expanded. */
export interface DateSection {
  type: 'STORIES'
  key: string
  /** The index among all days. */
  index: number
  date: string
  storyCount: number
  loading: boolean
  isExpanded: boolean
  hasMore: boolean
  data: StoryMicro[]
}

type Action =
  | { type: 'SET_STORIES_DATA' | 'APPEND_STORIES_DATA'; payload: DateSection[] }
  | { type: 'UPDATE_STORY_ITEM'; payload: { targetDate: string; updates: Partial<DateSection> } }

export function storiesDataReducer(list: DateSection[], action: Action) {
  switch (action.type) {
    case 'SET_STORIES_DATA':
      return action.payload
    case 'APPEND_STORIES_DATA':
      return [...list, ...action.payload]
    case 'UPDATE_STORY_ITEM': {
      const { targetDate, updates } = action.payload
      return list.map(day => (day.date === targetDate ? { ...day, ...updates } : day))
    }
  }
}

/**
 * Converts a page of dates to collapsed days, without those in `loadedDays`. If a new day was added after the previous
 * page was fetched, this page begins with the last day of the previous one.
 */
export const toDateSections = (
  dates: readonly { date: string | null; count: number | null }[],
  loadedDays: readonly DateSection[] = [],
): DateSection[] =>
  dates
    .filter(({ date }) => !loadedDays.some(day => day.date === date))
    .map(({ date, count }, index) => ({
      type: 'STORIES',
      key: date ?? '',
      index: loadedDays.length + index,
      date: date ?? '',
      storyCount: count ?? 0,
      loading: false,
      isExpanded: false,
      hasMore: false,
      data: [],
    }))
