/** The time `hours` ago. */
export function getTimePastByHours(hours: number) {
  return new Date(Date.now() - hours * 3600000)
}
