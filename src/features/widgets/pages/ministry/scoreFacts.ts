import { isValid, parse } from 'date-fns'
import { type AverageScore, formatDate, JakartaDate } from '@/uikit'
import { getDetailScore } from '../../ministry-report/MinistryReportConfig'
import type { MonthReport, OverallReport } from '../../ministry-report/MinistryReportContext'

/** The number of a month. Undefined for the average of all months. */
export type Period = number | undefined

export const getPeriodLabel = (period: Period) =>
  period === undefined ? 'Nilai Rata-rata' : `Bulan ke-${period}`

/** The scores of `month` if it is given, otherwise the averages. */
export function getScores(report: OverallReport, month?: MonthReport) {
  const { start_date, end_date } = month ?? report
  return {
    startDate: formatDay(start_date),
    endDate: formatDay(end_date),
    averageScore: month
      ? { current: month.overall_score, previous: month.overall_score_on_previous_period }
      : { current: report.average_score, previous: report.average_score_until_previous_period },
    dimensionScore: getDetailScore(month?.dimension_scores ?? report.detail_score),
  }
}

export function getScoreDesc({ current, previous }: AverageScore) {
  if (!previous || previous === current) return 'Tidak Ada Perubahan Nilai'
  return previous > current ? 'Penurunan Nilai' : 'Peningkatan Nilai'
}

/**
 * Parsed in Jakarta's time zone, in which the date is also formatted. A phone further east would otherwise show the
 * previous day.
 */
export function formatDay(text?: string | null) {
  const day = parse(text ?? '', 'yyyy/MM/dd', new JakartaDate())
  return isValid(day) ? formatDate(day, 'dd MMMM yyyy', { withoutDistance: true }) : (text ?? '')
}
