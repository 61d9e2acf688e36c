import { watchPullToRefresh } from '@/core/data/pullToRefresh'
import { fetchWithDeadline } from '@/core/data/withDeadline'
import { settings } from '@/settings'
import { t } from '@/shell/texts'
import {
  type Entry,
  type MinistryReportAction,
  type MonthReport,
  type OverallReport,
  type ReportList,
  SortType,
  type MinistryReportState as State,
} from './MinistryReportContext'

/**
 * Fetches the data of an action. If `state` already has them, they are only fetched again with `shouldRefetch`.
 * `updateState` gets a function of the current state, because `state` is from before the request: using it would
 * discard responses that have arrived since.
 */
export async function runReportAction(
  { type, args }: MinistryReportAction,
  state: State,
  updateState: (next: (current: State) => State) => void,
) {
  switch (type) {
    case 'findAllReport': {
      const { sortType, shouldRefetch } = args
      if (state.dataByCursor[sortType]?.data && !shouldRefetch) return
      return request<ReportList>(listPath(sortType, 1), 'edges', entry =>
        updateState(current => ({
          ...current,
          dataByCursor: putEntry(current.dataByCursor, sortType, entry),
        })),
      )
    }
    case 'fetchMoreAllReport': {
      const { sortType } = args
      const list = state.dataByCursor[sortType]?.data
      if (!list?.cursor_info?.has_more) return
      return request<ReportList>(listPath(sortType, list.cursor_info.next_page), 'edges', entry => {
        const data = entry.data && {
          ...entry.data,
          edges: [...list.edges, ...entry.data.edges],
        }
        updateState(current => {
          // A race: the next page is requested, then a refresh replaces the list, and then the page arrives. The page
          // belongs to the old list, and is discarded.
          if (current.dataByCursor[sortType]?.data !== list) return current
          return {
            ...current,
            dataByCursor: putEntry(current.dataByCursor, sortType, { ...entry, data }),
          }
        })
      })
    }
    case 'findReportBySlug': {
      const { slug, shouldRefetch } = args
      if (state.dataBySlug[slug]?.data && !shouldRefetch) return
      const path = `${reportPath(slug)}?previous_overall_score_size=6`
      return request<OverallReport>(path, 'ministry', entry =>
        updateState(current => ({
          ...current,
          dataBySlug: putEntry(current.dataBySlug, slug, entry),
        })),
      )
    }
    case 'findReportBySlugAndPeriod': {
      const { slug, period, shouldRefetch } = args
      if (state.dataBySlugAndPeriod[slug]?.[period]?.data && !shouldRefetch) return
      const path = `${reportPath(slug)}/period/${period}`
      return request<MonthReport>(path, 'dimension_scores', entry =>
        updateState(current => {
          const months = putEntry(current.dataBySlugAndPeriod[slug] ?? {}, period, entry)
          return {
            ...current,
            dataBySlugAndPeriod: { ...current.dataBySlugAndPeriod, [slug]: months },
          }
        }),
      )
    }
  }
}

const listPath = (sortType: SortType, page: number) =>
  `/report?size=10&page=${page}${sortType === SortType.DEFAULT ? '' : `&sort_type=${sortType}`}`

const reportPath = (slug: string) => `/${encodeURIComponent(slug)}/report`

const putEntry = <Key extends PropertyKey, Data>(
  entries: Partial<Record<Key, Entry<Data>>>,
  key: Key,
  entry: Entry<Data>,
) => ({ ...entries, [key]: { ...entry, data: entry.data ?? entries[key]?.data } })

/**
 * A response without the `expected` field counts as a failure. If it were stored, it would break the page on every
 * later visit.
 */
async function request<Data>(
  path: string,
  expected: keyof Data,
  update: (entry: Entry<Data>) => void,
) {
  const reportFailedRefresh = watchPullToRefresh()
  update({ loading: true })
  // The reader sees this text or the service's own message, never the message of a network error.
  let message = t('common:error.common.content', 'Ada kendala di server kami')
  try {
    const response = await fetchWithDeadline(
      `${settings.PUBLIC_LORVANTA_MINISTRY_REPORT}/ministries${path}`,
    )
    const body: (Data & { message?: string }) | null = await response.json().catch(() => null)
    // The service may send an error message with any status.
    if (body?.message) message = body.message
    else if (response.ok && body?.[expected]) return update({ loading: false, data: body })
  } catch {
    // There was no response.
  }
  update({ loading: false, error: new Error(message) })
  reportFailedRefresh()
}
