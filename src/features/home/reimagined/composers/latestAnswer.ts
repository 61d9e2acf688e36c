interface Source<Data> {
  data: Data | undefined
  previousData?: Data
}

/** The answer to the variables before stays until there is another, so that nothing jumps or goes away. */
export const latestAnswer = <Data>({ data, previousData }: Source<Data>) => data ?? previousData
