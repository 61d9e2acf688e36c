/** Caches truthy results. A falsy one is computed again at the next call. */
export function memoize<Argument, Result>(work: (argument: Argument) => Result) {
  const results = new Map<Argument, Result>()
  return (argument: Argument): Result => {
    const known = results.get(argument)
    if (known) return known
    const result = work(argument)
    results.set(argument, result)
    return result
  }
}
