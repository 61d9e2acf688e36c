const divisors = { rb: 1_000, jt: 1_000_000 }

/** Rounds to one decimal place, and then removes the decimal: 15.96 thousand is 16rb, 15.94 thousand is 15rb. */
export function abbreviate(count: number, unit: keyof typeof divisors): string {
  const size = Number((Math.abs(count) / divisors[unit]).toFixed(1))
  return `${Math.trunc(size) * Math.sign(count)}${unit}`
}
