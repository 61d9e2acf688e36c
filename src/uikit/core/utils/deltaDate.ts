import {
  differenceInDays,
  differenceInHours,
  differenceInMilliseconds,
  differenceInMinutes,
  differenceInSeconds,
  differenceInYears,
  parseISO,
} from 'date-fns'
import type { DateValue } from './formatDate'

const differences = {
  milliseconds: differenceInMilliseconds,
  seconds: differenceInSeconds,
  minutes: differenceInMinutes,
  hours: differenceInHours,
  days: differenceInDays,
  years: differenceInYears,
}

/** The number of whole units from `second` (by default now) to `first`, or `NaN` for an invalid date. */
export function deltaDate(
  first: DateValue | null | undefined,
  second?: DateValue | null,
  options: { unit?: keyof typeof differences } = {},
): number {
  const difference = differences[options.unit ?? 'days'] ?? differenceInDays
  return difference(read(first ?? Number.NaN), read(second || Date.now()))
}

function read(date: DateValue) {
  return typeof date === 'string' ? parseISO(date) : date
}
