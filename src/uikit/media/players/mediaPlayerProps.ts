export interface MediaPlayerProps {
  url: string
  /** A text with a number of layout units or a percentage, such as "320" or "100%". */
  width?: string
  height?: string
  size?: number | 'default'
  rounded?: boolean
  /** "STRAIGHT CORNER" removes the round corners. "DISABLE PLAY VIDEO" removes the play button of a media file. */
  configs?: ReadonlySet<string>
  onError?: (error: unknown) => void
}
