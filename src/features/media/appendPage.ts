interface Page {
  edges: readonly unknown[]
}

/** An `updateQuery` that puts the next page of a root field behind the cached ones. */
export const appendPage =
  <Field extends string>(field: Field) =>
  <Data extends Record<Field, Page | null>>(held: Data, next: { fetchMoreResult: Data }): Data => {
    const page = next.fetchMoreResult[field]
    if (!page) return held
    return { ...held, [field]: { ...page, edges: [...(held[field]?.edges ?? []), ...page.edges] } }
  }
