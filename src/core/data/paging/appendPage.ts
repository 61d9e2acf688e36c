interface Page {
  edges: readonly unknown[]
}

/**
 * Pages that are asked for at once as long as none has anything new: a list that doesn't grow wouldn't
 * ask for the one behind it. A server that repeats itself for ever is left alone after these.
 */
export const MOST_PAGES_AT_ONCE = 5

/**
 * An `updateQuery` that puts the next page of a root field behind the cached ones. What is written
 * meanwhile pushes records over to the next page, where they would come a second time.
 */
export const appendPage =
  <Field extends string>(field: Field) =>
  <Data extends Record<Field, Page | null>>(held: Data, next: { fetchMoreResult: Data }): Data => {
    const page = next.fetchMoreResult?.[field]
    // What is held may have left the cache meanwhile, whatever the client's types say.
    if (!page || !held) return held
    const edges = held[field]?.edges ?? []
    const known = new Set<string | undefined>(edges.flatMap(edge => idOf(edge) ?? []))
    const added = page.edges.filter(edge => !known.has(idOf(edge)))
    return { ...held, [field]: { ...page, edges: [...edges, ...added] } }
  }

/** A feed's entry or a search hit has none of its own, but names or holds the record that it shows. */
export function idOf(edge: unknown): string | undefined {
  const { id, objectType, objectID, object } = Object(edge)
  if (id ?? objectID) return id ?? `${objectType}:${objectID}`
  return object?.id && `${object.__typename}:${object.id}`
}
