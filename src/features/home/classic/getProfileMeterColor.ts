import { COMPLETE_PROFILE } from './chooseBanner'

/** The colour for a profile that is complete to this percentage. */
export function getProfileMeterColor(percentage: number) {
  if (percentage <= 40) return 'red'
  return percentage < COMPLETE_PROFILE ? 'orange' : 'green'
}
