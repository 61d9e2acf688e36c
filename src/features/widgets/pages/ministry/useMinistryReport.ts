import { use, useEffect, useEffectEvent, useState } from 'react'
import { MinistryReportContext } from '../../ministry-report/MinistryReportContext'
import type { Period } from './scoreFacts'

/** A ministry's overall report, and that of the selected month. */
export function useMinistryReport(slug: string) {
  const { state, dispatch } = use(MinistryReportContext)
  const [period, setPeriod] = useState<Period>()
  const overall = state.dataBySlug[slug] ?? { loading: true }
  const months = state.dataBySlugAndPeriod[slug] ?? {}
  const month = period === undefined ? undefined : months[period]

  const load = (requestedPeriod: Period, shouldRefetch = false) =>
    void dispatch(
      requestedPeriod === undefined
        ? { type: 'findReportBySlug', args: { slug, shouldRefetch } }
        : {
            type: 'findReportBySlugAndPeriod',
            args: { slug, period: requestedPeriod, shouldRefetch },
          },
    )
  const loadOnMount = useEffectEvent(() => load(undefined))
  useEffect(() => loadOnMount(), [])

  return {
    overall,
    month,
    period,
    isRefreshing: [overall, month].some(entry => entry?.data && entry.loading),
    choosePeriod(chosen: Period) {
      load(chosen)
      setPeriod(chosen)
    },
    retry: () => load(period, true),
    refresh() {
      for (const loadedPeriod of Object.keys(months)) load(Number(loadedPeriod), true)
      load(undefined, true)
    },
  }
}
