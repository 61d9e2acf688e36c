interface PagedSource<Variables> {
  fetchMore: (options: { variables: Variables }) => Promise<unknown>
}

/** The cache puts the page behind the stored ones. After a failure the same page is asked for again. */
export function fetchNextPage<Variables>(source: PagedSource<Variables>, variables: Variables) {
  source.fetchMore({ variables }).catch(() => {})
}
