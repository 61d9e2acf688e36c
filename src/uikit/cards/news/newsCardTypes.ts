import type { CardContentProps } from './CardContent'

export interface NewsCardImage {
  /** A big card shows a list as a gallery, the others its first picture. */
  src?: string | readonly string[] | null
  /** Of a hero card: "square" (the default), "wide", "portrait" or "landscape". */
  ratio?: string
  /** The picture's own size in pixels; 0 when it isn't known. */
  width?: number
  height?: number
}

export interface NewsCardProps extends CardContentProps {
  image?: NewsCardImage
  /** Hears "CLICK GALLERY 1" to "CLICK GALLERY 3" of a big card's gallery. */
  handler?: (action: string) => void
}
