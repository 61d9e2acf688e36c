export interface VideoStoryAuthor {
  name: string
  /** "VERIFIED" */
  flags?: ReadonlySet<string>
}

/** The part of the card that was pressed. */
export type VideoStoryClickArea = 'THUMBNAIL' | 'TITLE' | 'AUTHOR_NAME'
