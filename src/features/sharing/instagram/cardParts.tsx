import { type ReactNode, useState } from 'react'
import { PixelRatio } from 'react-native'
import {
  extractImagesFromExternal,
  Image,
  Text,
  type TextProps,
  useUikit,
  View,
  type ViewProps,
} from '@/uikit'

export interface CardProps {
  /** True once the card may be captured, false when it can't be drawn. */
  onLoadEnd: (isDrawn: boolean) => void
}

export interface CoverCardProps extends CardProps {
  image: string
  title?: string
  description?: string
}

export const InstagramStoryCanvasSize = { width: 540, height: 960 }

export const ShareCardContainer = (props: ViewProps) => (
  <View {...props} style={[props.style, InstagramStoryCanvasSize]} />
)

/** A shared picture looks the same whatever size of letters the reader has chosen. */
export const CardText = (props: TextProps) => <Text allowFontScaling={false} {...props} />

/** What a card gives the picture that it waits for. */
export const reportTo = (onLoadEnd: CardProps['onLoadEnd']) => ({
  onLoadSuccess: () => onLoadEnd(true),
  onLoadError: () => onLoadEnd(false),
})

/** A picture's address at a size. That of an outside video is its own still, which has only one. */
export function useCardPicture(source: string) {
  const { toCDN } = useUikit()
  const still = extractImagesFromExternal(source)?.src
  return (width: number, ratio: readonly [number, number], blur?: number) =>
    still ?? toCDN(source, 'best', width, ratio, blur)
}

export const TRUNCATED_LINE_HEIGHT = 24

/** Takes the room that is left, and tells its text how many lines that is. */
export function AutoTruncateText({ children }: { children: (lines?: number) => ReactNode }) {
  const [height, setHeight] = useState<number>()
  const line = TRUNCATED_LINE_HEIGHT * PixelRatio.getFontScale()
  const lines = height === undefined ? undefined : Math.floor(height / line)
  return (
    <View
      flex={1}
      style={{ overflow: 'hidden' }}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {/* To a text, 0 lines means all of them. */}
      {lines !== 0 && children(lines)}
    </View>
  )
}

export function AutoHeightImage({ background, width }: { background: string; width: number }) {
  const [height, setHeight] = useState(0)
  return (
    <Image
      background={background}
      objectFit="fill"
      style={{ width, height }}
      onLoadSuccess={size => setHeight((size.height / size.width) * width)}
    />
  )
}
