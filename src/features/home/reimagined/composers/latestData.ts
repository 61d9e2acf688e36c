interface Source<Data> {
  data: Data | undefined
  previousData?: Data
}

/**
 * The data of a query, or, after a change of its variables, the previous data until the new one has loaded. Without
 * this the rows would vanish for a moment.
 */
export const latestData = <Data>({ data, previousData }: Source<Data>) => data ?? previousData
