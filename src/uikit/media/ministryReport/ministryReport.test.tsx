/*
 * Pins down the limits between the rating levels, the trend arrows, the number format and the
 * markup of the texts, and renders both score cards with one shared set of scores.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { formatScore } from './formatScore'
import { MinistryReportCard } from './MinistryReportCard'
import { MinistryReportScoreCard } from './MinistryReportScoreCard'
import {
  getMinistryReportColorByScore,
  getMinistryReportScoreDescriptionByScore,
  getMinistryReportScoreIconName,
} from './ministryReportScores'
import { ministryReportTextConfig } from './ministryReportTextConfig'
import type { TextRun } from './textRuns'

// The levels start at 91, 75 and 60, and each limit belongs to the higher level. The unrounded
// score decides: 90.996 is displayed as 91,00 but still counts as "Baik". NaN ends up in the
// lowest level.
test.each([
  [120, 'Sangat Baik', 'blue'],
  [91, 'Sangat Baik', 'blue'],
  [90.996, 'Baik', 'green'],
  [75, 'Baik', 'green'],
  [74.99, 'Cukup Baik', 'orange'],
  [60, 'Cukup Baik', 'orange'],
  [59.99, 'Kurang Baik', 'red'],
  [-1, 'Kurang Baik', 'red'],
  [Number.NaN, 'Kurang Baik', 'red'],
])('the score %d is "%s"', (score, description, color) => {
  expect(getMinistryReportScoreDescriptionByScore(score)).toBe(description)
  expect(getMinistryReportColorByScore(score)).toEqual({
    primary: color,
    secondary: `${color}Lightest`,
  })
})

// A previous average of 0 counts as missing, just like undefined, so no arrow claims a rise from 0
// to 80.
test.each([
  [80, 79.5, 'arrow-up-thick'],
  [79.5, 80, 'arrow-down-thick'],
  [80, 80, 'minus-thick'],
  [80, 0, null],
  [80, undefined, null],
])('for a score of %d after %d the icon is %s', (current, previous, icon) => {
  expect(getMinistryReportScoreIconName({ current, previous })).toBe(icon)
})

test('scores are formatted as Indonesian numbers even if the phone does not support the locale', () => {
  // Any use of Intl.NumberFormat now throws, so the expectation below only holds if formatScore
  // does without it.
  const format = jest.spyOn(Intl, 'NumberFormat').mockImplementation(() => {
    throw new RangeError('Incorrect locale information provided')
  })
  const scores = [85.3, 7.5, 0, 100, 90.996, 74.994]
  expect(scores.map(formatScore)).toEqual(['85,30', '07,50', '00,00', '100,00', '91,00', '74,99'])
  format.mockRestore()
})

const scores = {
  policyEffectivisness: 82.5,
  transparancy: 75,
  leadership: 60,
  budgetEffectivisness: 10,
  publicCommunication: 20,
  innovation: 30,
  publicSatisfaction: 40,
}

test('the information button reports its aspect', () => {
  const onClickInfo = jest.fn()
  render(<MinistryReportScoreCard dimensionScore={scores} onClickScoreInfo={onClickInfo} />)
  fireEvent.press(screen.getByLabelText('info-innovation'))
  expect(onClickInfo.mock.calls).toEqual([['innovation']])
  // The pattern picks out the badges' texts, whose order has to be that of the aspects.
  expect(screen.getAllByText(/^\d\d,\d\d$/).map(({ props }) => props.children)).toEqual([
    '82,50',
    '75,00',
    '60,00',
    '10,00',
    '20,00',
    '30,00',
    '40,00',
  ])
})

test('the card of a ministry without an earlier average shows no arrow', () => {
  const card = (previous: number) => (
    <MinistryReportCard
      name="Kementerian Riset"
      logoURL=""
      period={3}
      score={{ average: { current: 85.3, previous }, detailScore: scores }}
    />
  )
  render(card(80))
  expect(screen.getByLabelText('arrow-up-thick')).toBeTruthy()
  screen.rerender(card(0))
  expect(screen.queryByLabelText('arrow-up-thick')).toBeNull()
  expect(screen.getByText('85,30')).toBeTruthy()
  expect(screen.getByText('Nilai rata-rata selama 3 bulan')).toBeTruthy()
})

test('only the foreign words of the texts are in italics', () => {
  const italics = new Set<string>()
  // Walks through nested objects and arrays alike and stops at plain values. It doesn't remember
  // where it has been, so the texts must not contain a cycle.
  const visit = (value: unknown) => {
    if (typeof value !== 'object' || value === null) return
    const run = value as Partial<TextRun>
    if (run.style?.italic) italics.add(run.text ?? '')
    for (const inner of Object.values(value)) visit(inner)
  }
  visit(ministryReportTextConfig)
  // The set drops repeated phrases, and the default sort puts capitals before small letters, which
  // is why "Focus Group Discussion" comes first.
  expect([...italics].sort()).toEqual([
    'Focus Group Discussion',
    'big data',
    'civic engagement',
    'real-time',
  ])
})
