import type { ReactElement } from 'react'

/** A row can be any element. The list reads its `flashListItemType`, and sets its `index`. */
export type FeedElement = ReactElement<{ flashListItemType?: string; index?: number }>

/** A compartment and the index of its row in the list. */
export type InjectedElement = readonly [position: number, element: FeedElement]

export interface FeedListEntry {
  element: FeedElement
  type: 'feed' | 'injected'
}

/**
 * Inserts the compartments at their positions, and fills the rows between them with the feed. One compartment may
 * follow the last feed row. Those further down are left out until the feed is long enough.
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
