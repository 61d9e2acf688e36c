import { createContext } from 'react'

export const SortType = {
  /** The service's default order. */
  DEFAULT: 'DEFAULT',
  SCORE_DESC: 'SCORE_DESC',
  SCORE_ASC: 'SCORE_ASC',
} as const
export type SortType = keyof typeof SortType

export interface CriterionScore {
  /** From 1 to 7. `getDetailScore` has the names. */
  id: number
  score: number
}

interface Officer {
  name: string
  photo_url: string
}

/** A ministry's scores over all rated months, with the field names of the report service. */
export interface ReportSummary {
  ministry: { name: string; slug: string; logo_url: string }
  max_period: number
  average_score: number
  /** 0 if there is no previous period. */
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
  /** In the format "yyyy/MM/dd". */
  start_date: string
  end_date: string
  previous_overall_scores: { period: number; overall_score: number }[]
}

export interface ReportList {
  edges: ReportSummary[]
  cursor_info?: { has_more: boolean; next_page: number }
}

export interface MonthReport {
  dimension_scores: CriterionScore[]
  start_date: string
  end_date: string
  overall_score: number
  /** 0 if there is no previous period. */
  overall_score_on_previous_period?: number
}

/** The state of a request. `data` stays during a refetch and after a failure. */
export interface Entry<Data> {
  loading: boolean
  data?: Data
  error?: Error
}

export interface MinistryReportState {
  /** The loaded pages, by sort order. */
  dataByCursor: Partial<Record<SortType, Entry<ReportList>>>
  dataBySlug: Record<string, Entry<OverallReport> | undefined>
  dataBySlugAndPeriod: Record<string, Record<number, Entry<MonthReport> | undefined> | undefined>
}

/** A stored response is fetched again only with `shouldRefetch`. */
export type MinistryReportAction =
  | { type: 'findAllReport'; args: { sortType: SortType; shouldRefetch?: boolean } }
  | { type: 'fetchMoreAllReport'; args: { sortType: SortType } }
  | { type: 'findReportBySlug'; args: { slug: string; shouldRefetch?: boolean } }
  | {
      type: 'findReportBySlugAndPeriod'
      args: { slug: string; period: number; shouldRefetch?: boolean }
    }

export const noReports: MinistryReportState = {
  dataByCursor: {},
  dataBySlug: {},
  dataBySlugAndPeriod: {},
}

export const MinistryReportContext = createContext({
  state: noReports,
  /** Resolves when the request has ended. It never rejects: the state's entry has the error. */
  dispatch: async (_action: MinistryReportAction) => {},
})
