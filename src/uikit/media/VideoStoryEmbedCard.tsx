import { Gradient } from '@/platform/gradient'
import { AvatarHeader } from '../cards/people/AvatarHeader'
import { Avatar } from '../controls/avatars/Avatar'
import { Icon } from '../core/primitives/Icon'
import { Image } from '../core/primitives/Image'
import { LabelLink } from '../core/primitives/LabelLink'
import { Text } from '../core/primitives/Text'
import { type Length, View } from '../core/primitives/View'
import { useTheme } from '../core/theme/ThemeProvider'
import { useUikit } from '../core/UikitContext'
import { formatDate } from '../core/utils/uikitUtils'

interface Props {
  image?: string | null
  /** The whole card leads there. */
  path?: string
  /** Hears "THUMBNAIL". */
  onClick?: (area: 'THUMBNAIL') => void
  footer?: {
    title?: string
    date?: string | number | Date
    /** "VERIFIED" adds the mark behind the name. */
    author: { name: string; avatar?: string | null; flags?: ReadonlySet<string> }
  }
  width?: Length
  /** "PLACEHOLDER" draws the loading form. */
  configs?: ReadonlySet<string>
  qaTag?: string
}

/** A short upright video inside a story. */
export function VideoStoryEmbedCard(props: Props) {
  const { image, path, onClick, footer, width = '100%', qaTag = 'video-story-card' } = props
  const { toCDN } = useUikit()
  const { scheme } = useTheme()
  const placeholder = Boolean(props.configs?.has('PLACEHOLDER'))
  const poster = image && !placeholder ? toCDN(image, 'best', 480, [9, 16]) : undefined
  const text = { color: 'white', placeholder } as const
  return (
    <LabelLink to={path} onClick={() => onClick?.('THUMBNAIL')} qaTag={qaTag}>
      <View width={width} borderRadius={6} style={{ aspectRatio: 0.5626 }}>
        <Image
          background={poster}
          backgroundColor={scheme.placeholder}
          qaTag="video-story-cover"
          style={fill}
        />
        <View flexAlignItems="center" flexJustifyContent="center" style={fill}>
          <View style={playMark}>
            <Icon name="play" size="large" tintColor="white" />
          </View>
        </View>
        <Gradient colors={shade} style={bottom}>
          {footer && (
            <AvatarHeader
              alignContentToCenter
              nameSingleLine
              image={
                <Avatar
                  size="small"
                  src={footer.author.avatar}
                  name={footer.author.name}
                  placeholder={placeholder}
                  qaTag="video-story-avatar"
                />
              }
              name={
                <Text {...text} size="small" fontWeight="bold" qaTag="video-story-author">
                  {footer.author.name}
                </Text>
              }
              badgePosition="after-name"
              badge={
                footer.author.flags?.has('VERIFIED') && (
                  <View marginLeft={6}>
                    <Icon
                      name="verified-round"
                      size="micro"
                      qaTag="video-story-publisher-verified"
                    />
                  </View>
                )
              }
              info={
                footer.date && (
                  <Text {...text} size="micro">
                    {formatDate(footer.date, 'd MMMM yyyy')}
                  </Text>
                )
              }
            />
          )}
          <Text {...text} size="large" fontWeight="bold" qaTag="video-story-title">
            {footer?.title ?? ''}
          </Text>
        </Gradient>
      </View>
    </LabelLink>
  )
}

const shade = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.4)', 'rgba(0, 0, 0, 0.8)', 'rgb(0, 0, 0)']
const fill = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 } as const
const bottom = { position: 'absolute', right: 0, bottom: 0, left: 0, padding: 16, gap: 16 } as const
const playMark = {
  width: 64,
  height: 64,
  borderRadius: 32,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: 'rgba(0, 0, 0, 0.2)',
} as const
