/** Caches truthy results. A falsy one is computed again at the next call. */
export function memoize<Argument, Result>(compute: (argument: Argument) => Result) {
  const results = new Map<Argument, Result>()
  return (argument: Argument): Result => {
    const cached = results.get(argument)
    if (cached) return cached
    const result = compute(argument)
    results.set(argument, result)
    return result
  }
}
