import { createContext } from 'react'

export interface CriterionScore {
  /** From 1 to 7; `getDetailScore` gives the names. */
  id: number
  score: number
}

interface Officer {
  name: string
  photo_url: string
}

/** A ministry's scores over all rated months, in the words of the report service. */
export interface ReportSummary {
  ministry: { name: string; slug: string; logo_url: string }
  max_period: number
  average_score: number
  /** 0 counts as none. */
  average_score_until_previous_period?: number
  detail_score: CriterionScore[]
}

export interface OverallReport extends ReportSummary {
  ministry: ReportSummary['ministry'] & {
    description: string
    remarks?: string
    minister: Officer
    vice_ministers?: Officer[]
  }
  /** As "yyyy/MM/dd". */
  start_date: string
  end_date: string
  previous_overall_scores: { period: number; overall_score: number }[]
}

/** What is known of one request. The last reply stays while it is asked again, and after a failure. */
export interface Entry<Data> {
  loading: boolean
  data?: Data
  error?: Error
}

export interface MinistryReportState {
  dataBySlug: Record<string, Entry<OverallReport> | undefined>
}

export interface MinistryReportAction {
  type: 'findReportBySlug'
  args: { slug: string; shouldRefetch?: boolean }
}

export const noReports: MinistryReportState = { dataBySlug: {} }

export const MinistryReportContext = createContext({
  state: noReports,
  /** Settles when the request has ended, and never fails: the entry tells how it went. */
  dispatch: async (_action: MinistryReportAction) => {},
})
