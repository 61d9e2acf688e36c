interface FeedPage {
  edges?: readonly unknown[] | null
  cursorInfo?: { cursor?: string | null } | null
}

// biome-ignore lint/complexity/noStaticOnlyClass: callers know the holder by its name
export class ApolloCacheMergingHelper {
  /** Puts the next page of a feed behind the stored ones. The same page again replaces them. */
  static commonMergeCursorData<Page extends FeedPage>(
    stored: Page | null | undefined,
    incoming: Page,
  ): Page {
    if (!stored || stored.cursorInfo?.cursor === incoming.cursorInfo?.cursor) return incoming
    return { ...incoming, edges: [...(stored.edges ?? []), ...(incoming.edges ?? [])] }
  }
}
