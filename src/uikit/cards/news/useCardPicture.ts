import type { AspectRatio } from '../../core/CdnPattern'
import { useUikit } from '../../core/UikitContext'
import { matchFacebookURL } from '../../core/utils/siteMatchers'
import type { ThumbnailProps } from '../../media/Thumbnail'
import type { NewsContentData } from './ContentDataBuilderV2'
import type { NewsCardImage } from './newsCardTypes'

export const firstSource = (image?: NewsCardImage) =>
  (typeof image?.src === 'string' ? image.src : image?.src?.[0]) ?? ''

interface PictureWish {
  source: string
  width: number
  ratio: AspectRatio
  /** Of a picture that not everybody wants to see. */
  blur?: number
}

/** What a card's thumbnail gets. The sharp form of a picture that has to stay hidden isn't fetched. */
export function useCardPicture(
  { configs }: NewsContentData,
  { source, width, ratio, blur = 160 }: PictureWish,
): Pick<ThumbnailProps, 'src' | 'blur'> {
  const { toCDN } = useUikit()
  if (configs.has('PLACEHOLDER') || !source) return { src: '' }
  const isHidden = configs.has('ADULT CONTENT') || configs.has('DISTURBING IMAGE')
  if (!isHidden) return { src: toCDN(source, 'best', width, ratio) }
  if (matchFacebookURL(source)) return { src: '' }
  // Pictures of other hosts come as they are, so the view has to blur them.
  return { src: toCDN(source, 'best', 32, ratio, blur), blur: 20 }
}
