import { COMPLETE_PROFILE } from './chooseBanner'

/** The colour of a profile that is this complete, in per cent. */
export function getProfileMeterColor(percentage: number) {
  if (percentage <= 40) return 'red'
  return percentage < COMPLETE_PROFILE ? 'orange' : 'green'
}
