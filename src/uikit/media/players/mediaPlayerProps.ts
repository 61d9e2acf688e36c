export interface MediaPlayerProps {
  url: string
  /** In layout units or as a percentage, both as text. */
  width?: string
  height?: string
  size?: number | 'default'
  rounded?: boolean
  /** "STRAIGHT CORNER", "DISABLE PLAY VIDEO" */
  configs?: ReadonlySet<string>
  onError?: (error: unknown) => void
}
