interface Source {
  refetch: () => Promise<unknown>
}

/**
 * Refetches queries, in this order. Pass null in place of a query that is skipped, because `refetch` would send it
 * nevertheless. Rejections are ignored: the screen reads each query's own `error`.
 */
export function refetchSources(...sources: (Source | null | undefined | false)[]) {
  for (const source of sources) if (source) source.refetch().catch(() => {})
}
