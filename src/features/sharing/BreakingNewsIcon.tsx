import { Image, useUikit } from '@/uikit'

const sizes = { small: [66, 20], medium: [107, 32], large: [192, 58] } as const

interface Props {
  size?: keyof typeof sizes | 'custom'
  /** The default is the white logo, for dark backgrounds. */
  type?: 'color' | 'white'
  /** Only for the size "custom". */
  width?: number
  height?: number
}

export function BreakingNewsIcon({ size = 'small', type, width, height }: Props) {
  const { getUrl } = useUikit()
  const [ownWidth, ownHeight] = size === 'custom' ? [width, height] : sizes[size]
  return (
    <Image
      background={getUrl(
        `assets/logos/breaking-news-v2-${type === 'color' ? 'color' : 'white'}.png`,
      )}
      width={ownWidth}
      height={ownHeight}
      objectFit="contain"
    />
  )
}
