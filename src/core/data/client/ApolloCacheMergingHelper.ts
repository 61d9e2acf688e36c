interface FeedPage {
  edges?: readonly unknown[] | null
  cursorInfo?: { cursor?: string | null } | null
}

// biome-ignore lint/complexity/noStaticOnlyClass: callers know this class by its name
export class ApolloCacheMergingHelper {
  /**
   * Appends the next page of a feed to the cached pages. A page with the same cursor as the last cached one replaces
   * all cached pages.
   */
  static commonMergeCursorData<Page extends FeedPage>(
    stored: Page | null | undefined,
    incoming: Page,
  ): Page {
    if (!stored || stored.cursorInfo?.cursor === incoming.cursorInfo?.cursor) return incoming
    return { ...incoming, edges: [...(stored.edges ?? []), ...(incoming.edges ?? [])] }
  }
}
