/** Formats a score as 85,30 or 07,50. Without `Intl`, because some phones don't support Indonesian numbers. */
export function formatScore(score: number): string {
  const [whole, fraction] = score.toFixed(2).split('.')
  return `${whole.padStart(2, '0')},${fraction}`
}
