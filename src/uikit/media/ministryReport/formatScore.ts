/** 85,30 or 07,50. Written by hand: phones don't all know how Indonesian numbers look. */
export function formatScore(score: number): string {
  const [whole, fraction] = score.toFixed(2).split('.')
  return `${whole.padStart(2, '0')},${fraction}`
}
