/** Creates a function that finds a result by one of a record's fields. */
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
