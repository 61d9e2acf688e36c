/** `Matcher.create('type', pairs)` returns a function that looks up the result for a record's `type` in `pairs`. */
export const Matcher = {
  create<Field extends string, Value, Result>(
    field: Field,
    pairs: readonly (readonly [Value, Result])[],
  ) {
    const results = new Map(pairs)
    return (record: { [name in Field]?: Value }): Result | undefined =>
      results.get(record[field] as Value)
  },
}
