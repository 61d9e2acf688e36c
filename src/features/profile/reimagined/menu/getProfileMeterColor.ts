export function getProfileMeterColor(percentage: number) {
  if (percentage <= 40) return 'red50'
  return percentage < 80 ? 'orange50' : 'green50'
}
