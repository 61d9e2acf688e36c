import { periodLabel } from './periodLabel'

it.each([
  ['2024-01-05T05:00:00Z', '2024-02-20T05:00:00Z', 'Periode 5 Jan - 20 Feb 2024'],
  ['2024-01-05T05:00:00Z', '2024-01-20T05:00:00Z', 'Periode 5 - 20 Jan 2024'],
  ['2023-12-31T05:00:00Z', '2024-01-01T05:00:00Z', 'Periode 31 Des 2023 - 1 Jan 2024'],
  ['2024-01-05T01:00:00Z', '2024-01-05T10:00:00Z', 'Periode 5 Jan 2024'],
  // One day in Jakarta, but two in a time zone further east.
  ['2024-01-05T14:30:00Z', '2024-01-05T15:30:00Z', 'Periode 5 Jan 2024'],
  // Two days in Jakarta, but one in London.
  ['2024-01-05T16:00:00Z', '2024-01-05T18:00:00Z', 'Periode 5 - 6 Jan 2024'],
])('formats the period from %s to %s', (from, to, label) => {
  expect(periodLabel({ from, to })).toBe(label)
})
