import type { PaletteName } from '../../core/theme/colors'

/**
 * Averages from 0 to 100. `previous` is the average up to the previous period. It is 0 or missing if there is no such
 * period.
 */
export interface AverageScore {
  current: number
  previous?: number | null
}

interface ScoreColor {
  primary: PaletteName
  /** The light background of a score. */
  secondary: PaletteName
}

const scoreRanges: { from: number; description: string; color: ScoreColor }[] = [
  { from: 91, description: 'Sangat Baik', color: { primary: 'blue', secondary: 'blueLightest' } },
  { from: 75, description: 'Baik', color: { primary: 'green', secondary: 'greenLightest' } },
  {
    from: 60,
    description: 'Cukup Baik',
    color: { primary: 'orange', secondary: 'orangeLightest' },
  },
]
const lowestRange = {
  description: 'Kurang Baik',
  color: { primary: 'red', secondary: 'redLightest' },
} as const

const getScoreRange = (score: number) =>
  scoreRanges.find(({ from }) => score >= from) ?? lowestRange

export const getMinistryReportColorByScore = (score: number): ScoreColor =>
  getScoreRange(score).color

export const getMinistryReportScoreDescriptionByScore = (score: number): string =>
  getScoreRange(score).description

/** The icon for a score that has risen, fallen or stayed the same. Null without an earlier value. */
export function getMinistryReportScoreIconName({ current, previous }: AverageScore) {
  if (!previous) return null
  if (current < previous) return 'arrow-down-thick'
  return current === previous ? 'minus-thick' : 'arrow-up-thick'
}
