import type { AspectRatio } from '../../core/CdnPattern'
import { useUikit } from '../../core/UikitContext'
import { matchFacebookURL } from '../../core/utils/siteMatchers'
import type { ThumbnailProps } from '../../media/Thumbnail'
import type { NewsContentData } from './ContentDataBuilderV2'
import type { NewsCardImage } from './newsCardTypes'

export const firstSource = (image?: NewsCardImage) =>
  (typeof image?.src === 'string' ? image.src : image?.src?.[0]) ?? ''

interface PictureOptions {
  source: string
  width: number
  ratio: AspectRatio
  /** The strength of the blur on adult and disturbing pictures. */
  blur?: number
}

/** The picture for a card's thumbnail. Adult and disturbing pictures are fetched only in a small, blurred version. */
export function useCardPicture(
  { configs }: NewsContentData,
  { source, width, ratio, blur = 160 }: PictureOptions,
): Pick<ThumbnailProps, 'src' | 'blur'> {
  const { toCDN } = useUikit()
  if (configs.has('PLACEHOLDER') || !source) return { src: '' }
  const isHidden = configs.has('ADULT CONTENT') || configs.has('DISTURBING IMAGE')
  if (!isHidden) return { src: toCDN(source, 'best', width, ratio) }
  if (matchFacebookURL(source)) return { src: '' }
  // The CDN can't blur pictures of other hosts, so the thumbnail has to blur them.
  return { src: toCDN(source, 'best', 32, ratio, blur), blur: 20 }
}
