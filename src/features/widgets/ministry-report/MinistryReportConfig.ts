import { settings } from '@/settings'
import { type AspectScores, aspects } from '@/uikit'
import type { CriterionScore, ReportSummary } from './MinistryReportContext'

export const ImageConfig = {
  background: {
    common: settings.MINISTRY_REPORT_COVER,
    about: settings.MINISTRY_REPORT_ABOUT_PICTURE,
    igStory: settings.MINISTRY_REPORT_STORY_BACKGROUND,
  },
}

/** The service numbers the criteria from 1, in the order of `aspects`. A missing score counts as 0. */
export function getDetailScore(scores: readonly CriterionScore[]) {
  const byID = new Map(scores.map(({ id, score }) => [id, score]))
  const named = aspects.map((name, index) => [name, byID.get(index + 1) ?? 0])
  return Object.fromEntries(named) as AspectScores
}

/** The `score` of a `MinistryReportCard`. */
export const getCardScore = (report: ReportSummary) => ({
  average: { previous: report.average_score_until_previous_period, current: report.average_score },
  detailScore: getDetailScore(report.detail_score),
})
