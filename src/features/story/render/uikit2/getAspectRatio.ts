const gcd = (a: number, b: number): number => (b === 0 ? a : gcd(b, a % b))

/** The aspect ratio in its smallest whole numbers. */
export function getAspectRatio(width: number, height: number): [width: number, height: number] {
  const divisor = gcd(width, height)
  return [width / divisor, height / divisor]
}
