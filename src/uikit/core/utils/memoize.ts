/** Remembers every result that is worth something; an empty one is worked out again. */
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
