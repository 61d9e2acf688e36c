import type { CardContentProps } from './CardContent'

export interface NewsCardImage {
  /** An array is shown as a gallery by a big card. Other cards show only its first picture. */
  src?: string | readonly string[] | null
  /** The shape of a hero card: "square" (the default), "wide", "portrait" or "landscape". */
  ratio?: string
  /** The picture's own size in pixels, or 0 if it is unknown. */
  width?: number
  height?: number
}

export interface NewsCardProps extends CardContentProps {
  image?: NewsCardImage
  /** Called with "CLICK GALLERY 1" to "CLICK GALLERY 3" when a picture of a big card's gallery is pressed. */
  handler?: (action: string) => void
}
