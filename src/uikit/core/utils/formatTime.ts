/** A duration as minutes and seconds, with the hours in front when there are any. */
export function formatTime(seconds: number): string {
  if (!Number.isFinite(seconds)) return '00:00'
  const whole = Math.floor(seconds)
  const parts = [Math.floor(whole / 60) % 60, whole % 60]
  const hours = Math.floor(whole / 3600) % 24
  if (hours > 0) parts.unshift(hours)
  return parts.map(part => String(part).padStart(2, '0')).join(':')
}
