interface Source<Data> {
  data: Data | undefined
  previousData?: Data
  loading: boolean
}

/** The answer to the variables before stays until the new one is there, so that nothing jumps. */
export const keepWhileLoading = <Data>({ data, previousData, loading }: Source<Data>) =>
  data ?? (loading ? previousData : undefined)
