import { Image } from '../../core/primitives/Image'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { TimeSignalShareContent, type TimeSignalShareContentProps } from './TimeSignalShareContent'
import { IG_SHARE_HEIGHT, IG_SHARE_WIDTH } from './timeSignalConstants'

interface Props extends TimeSignalShareContentProps {
  backgroundImageUrl?: string
  /** Called with whether the background picture has loaded. */
  onLoadEnd?: (hasLoaded: boolean) => void
}

/** The prayer times of one day, as a picture to share. */
export function TimeSignalIGShare({ backgroundImageUrl, onLoadEnd, ...day }: Props) {
  const { scheme } = useTheme()
  const frame = { width: IG_SHARE_WIDTH, height: IG_SHARE_HEIGHT }
  const content = (
    // `paddingTop` leaves room for the sponsor's name, which is at the top of the background picture.
    <View {...frame} paddingX={40} paddingTop={300}>
      <TimeSignalShareContent {...day} />
    </View>
  )
  return (
    <View {...frame} backgroundColor={scheme.placeholder}>
      {backgroundImageUrl ? (
        <Image
          {...frame}
          background={backgroundImageUrl}
          objectFit="cover"
          onLoadSuccess={() => onLoadEnd?.(true)}
          onLoadError={() => onLoadEnd?.(false)}
        >
          {content}
        </Image>
      ) : (
        content
      )}
    </View>
  )
}
