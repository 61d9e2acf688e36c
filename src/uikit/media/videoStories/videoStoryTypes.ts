export interface VideoStoryAuthor {
  name: string
  /** "VERIFIED" adds a verification mark to the author's name. */
  flags?: ReadonlySet<string>
}

/** The part of the card that was pressed. */
export type VideoStoryClickArea = 'THUMBNAIL' | 'TITLE' | 'AUTHOR_NAME'
