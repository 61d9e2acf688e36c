interface Source {
  refetch: () => Promise<unknown>
}

/**
 * Asks the sources again, in this order. A source whose condition doesn't hold is given as null: a
 * refetch would send it regardless. Failures reach the screen as the source's own error.
 */
export function refetchSources(...sources: (Source | null | undefined | false)[]) {
  for (const source of sources) if (source) source.refetch().catch(() => {})
}
