/** Returns a function like `Math.random`, whose numbers are the same for the same seed. */
export function randomFrom(seed: number) {
  let state = seed + 1
  const next = () => {
    state = (state * 48_271) % 2_147_483_647
    return state / 2_147_483_647
  }
  // Skips the first numbers, which are alike for neighbouring seeds.
  for (let count = 0; count < 5; count += 1) next()
  return next
}
