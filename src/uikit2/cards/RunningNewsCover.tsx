import { Badge } from '../controls/Badge'
import { type GradientStop, LinearGradient } from '../controls/LinearGradient'
import { Thumbnail } from '../controls/Thumbnail'
import { Image, type Ratio } from '../primitives/Image'
import { useTheme } from '../primitives/ThemeProvider'
import { useUikit } from '../primitives/UikitContext'
import { View } from '../primitives/View'
import { type Period, periodLabel } from './periodLabel'
import { RunningNewsBell, type RunningNewsNotification } from './RunningNewsBell'
import { RunningNewsCardConfigMap, type RunningNewsVariant } from './runningNewsConfig'

interface RunningNewsCoverProps {
  variant: RunningNewsVariant
  media: { imageUrl?: string | null; ratio?: Ratio }
  period?: Period | null
  topOffset?: number
  isLive?: boolean
  notification?: RunningNewsNotification
}

/** The top of a `RunningNewsCard`: a picture that fades into the page's background, with badges on it. */
export function RunningNewsCover({
  variant,
  media,
  period,
  topOffset = 20,
  isLive,
  notification,
}: RunningNewsCoverProps) {
  const { getUrl } = useUikit()
  const { scheme } = useTheme()
  const { keepsRatio, hasPeriod, hasLogo, bell } = RunningNewsCardConfigMap[variant]
  const page = scheme.backgroundPrimary
  const fade: GradientStop[] = [
    { color: page, opacity: 0, position: 0 },
    { color: page, opacity: 100, position: 0.8 },
    { color: page, opacity: 100, position: 1 },
  ]
  return (
    <View flexDirection="column" position="relative" backgroundColorScheme="placeholder">
      <Thumbnail
        src={media.imageUrl}
        aspectRatio={keepsRatio && media.ratio ? media.ratio : [1, 1]}
      />
      <LinearGradient gradient={fade} style={bottomStyle}>
        <View flexDirection="column" flexAlignItems="center" flexGap={8} padding={[40, 20, 0, 20]}>
          {hasPeriod && period && (
            <Badge size="small" color="gray" flexAlignSelf="center">
              {periodLabel(period)}
            </Badge>
          )}
          {hasLogo && (
            <Image
              background={getUrl('assets/logos/lorvanta-breaking-news.png')}
              width={158}
              height={48}
              objectFit="contain"
              backgroundColor="transparent"
            />
          )}
        </View>
      </LinearGradient>
      <View
        position="absolute"
        top={topOffset}
        left={20}
        right={20}
        zIndex={1}
        flexDirection="row"
        flexJustifyContent="space-between"
        flexAlignItems="center"
        pointerEvents="box-none"
      >
        {isLive && (
          <Badge size="small" color="red" iconLeft="radio" flexAlignSelf="center">
            Live Update
          </Badge>
        )}
        {bell === 'top' && notification && <RunningNewsBell notification={notification} />}
      </View>
    </View>
  )
}

const bottomStyle = { position: 'absolute', left: 0, right: 0, bottom: 0, zIndex: 1 } as const
