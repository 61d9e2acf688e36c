/** The list in groups of `size`; the last may be shorter. */
export const chunk = <Item>(list: readonly Item[], size: number): Item[][] =>
  Array.from({ length: Math.ceil(list.length / size) }, (_, index) =>
    list.slice(index * size, (index + 1) * size),
  )

export const noop = () => {}

/** `compose(f, g)(value)` is `f(g(value))`. */
export const compose =
  <Value>(...functions: readonly ((value: Value) => Value)[]) =>
  (value: Value): Value =>
    functions.reduceRight((result, run) => run(result), value)
