import { type ReactNode, useState } from 'react'
import { settings } from '@/settings'
import {
  type Entry,
  type MinistryReportAction,
  MinistryReportContext,
  noReports,
  type OverallReport,
} from './MinistryReportContext'

/** Keeps the replies of the ministry report service for as long as the app runs. */
export function MinistryReportProvider({ children }: { children?: ReactNode }) {
  const [state, setState] = useState(noReports)

  const dispatch = async ({ args: { slug, shouldRefetch } }: MinistryReportAction) => {
    if (state.dataBySlug[slug]?.data && !shouldRefetch) return
    const path = `/${encodeURIComponent(slug)}/report?previous_overall_score_size=6`
    await request<OverallReport>(path, entry =>
      setState(now => ({
        ...now,
        dataBySlug: { ...now.dataBySlug, [slug]: { data: now.dataBySlug[slug]?.data, ...entry } },
      })),
    )
  }

  return <MinistryReportContext value={{ state, dispatch }}>{children}</MinistryReportContext>
}

async function request<Data>(path: string, update: (entry: Entry<Data>) => void) {
  update({ loading: true })
  try {
    const reply = await fetch(`${settings.PUBLIC_LORVANTA_MINISTRY_REPORT}/ministries${path}`)
    const body: Data & { message?: string } = await reply.json()
    // The service may tell of a failure with any status.
    if (body.message || !reply.ok) throw new Error(body.message || `HTTP ${reply.status}`)
    update({ loading: false, data: body })
  } catch (error) {
    update({ loading: false, error: error as Error })
  }
}
