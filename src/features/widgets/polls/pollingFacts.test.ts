import { getPercentage, getTimeState } from './pollingFacts'

test.each([
  [1, 3, 33.33],
  [2, 3, 66.67],
  [1, 8, 12.5],
  [0, 0, 0],
])('%i votes of %i are %d per cent', (votes, total, percentage) => {
  expect(getPercentage(votes, total)).toBe(percentage)
})

const times = { startsAt: '2026-03-01T10:00:00Z', endsAt: '2026-03-04T10:00:00Z' }

test.each([
  ['2026-03-01T08:00:00Z', 'waiting', 'Polling dimulai 2 jam'],
  ['2026-03-01T10:00:00Z', 'running', '3 hari'],
  ['2026-03-04T09:00:00Z', 'running', 'sejam'],
  ['2026-03-04T10:00:01Z', 'ended', 'Polling telah berakhir'],
])('at %s a poll is %s', (now, state, text) => {
  expect(getTimeState(times, Date.parse(now))).toEqual({ state, text })
})

test('a poll without times is open', () => {
  const state = getTimeState({ startsAt: null, endsAt: null }, Date.now())
  expect(state).toEqual({ state: 'running', text: '' })
})
