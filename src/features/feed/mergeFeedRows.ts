import type { ReactElement } from 'react'

/** Anything can stand in a row. What the list itself reads from the element are these. */
export type FeedElement = ReactElement<{ flashListItemType?: string; index?: number }>

/** A compartment and the row it stands in, counted from 0 over all rows. */
export type InjectedElement = readonly [position: number, element: FeedElement]

export interface FeedListEntry {
  element: FeedElement
  type: 'feed' | 'injected'
}

/**
 * Lays the compartments over the feed, which fills the rows between them. One may follow the last
 * feed row; those further out wait until the feed has become long enough.
 */
export function mergeFeedRows(
  elements: readonly FeedElement[],
  injectionElements: readonly InjectedElement[] = [],
): FeedListEntry[] {
  const injected = new Map(injectionElements)
  const rows: FeedListEntry[] = []
  const inject = () => {
    const element = injected.get(rows.length)
    if (element) rows.push({ element, type: 'injected' })
    return Boolean(element)
  }
  for (const element of elements) {
    while (inject());
    rows.push({ element, type: 'feed' })
  }
  inject()
  return rows
}
