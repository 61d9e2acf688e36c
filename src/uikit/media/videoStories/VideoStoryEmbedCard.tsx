import { StyleSheet } from 'react-native'
import { Gradient } from '@/platform/gradient'
import { AvatarHeader } from '../../cards/people/AvatarHeader'
import { Avatar } from '../../controls/avatars/Avatar'
import { Image } from '../../core/primitives/Image'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { type DateValue, formatDate } from '../../core/utils/formatDate'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { VerifiedMark } from './VerifiedMark'
import { VideoStoryPlayOverlay } from './VideoStoryPlayOverlay'
import type { VideoStoryAuthor, VideoStoryClickArea } from './videoStoryTypes'

export interface VideoStoryEmbedCardProps {
  image?: string | null
  path?: string
  footer?: {
    title?: string
    date?: DateValue | null
    author: VideoStoryAuthor & { avatar?: string | null }
  }
  width?: number | string
  onClick?: (area: VideoStoryClickArea) => void
  /** "PLACEHOLDER" shows a skeleton. */
  configs?: ReadonlySet<string>
  qaTag?: string
}

const ratio = 0.5626

/** A video story inside the text of a story. */
export function VideoStoryEmbedCard(props: VideoStoryEmbedCardProps) {
  const { image, path, footer, width = '100%', onClick, configs } = props
  const { common } = useTheme()
  const { toCDN } = useUikit()
  const isPlaceholder = configs?.has('PLACEHOLDER')
  return (
    <LabelLink
      to={path}
      opacity={activeOpacity}
      qaTag={props.qaTag ?? 'video-story-card'}
      onClick={() => onClick?.('THUMBNAIL')}
    >
      <View width={width} borderRadius={6} borderWidth={0} style={{ aspectRatio: ratio }}>
        <Image
          qaTag="video-story-cover"
          background={isPlaceholder ? undefined : toCDN(image, 'best', 480, [9, 16])}
          backgroundColor={common.component.placeholder}
          aspectRatio={ratio}
          style={{ width: '100%' }}
        />
        <View flexAlignItems="center" flexJustifyContent="center" style={StyleSheet.absoluteFill}>
          <VideoStoryPlayOverlay />
        </View>
        {footer && (
          <Gradient colors={shade} style={styles.footer}>
            <AvatarHeader
              nameSingleLine
              alignContentToCenter
              image={
                <Avatar
                  size="small"
                  src={footer.author.avatar}
                  name={footer.author.name}
                  placeholder={isPlaceholder}
                  qaTag="video-story-avatar"
                />
              }
              name={
                <Text
                  qaTag="video-story-author"
                  size="small"
                  fontWeight="bold"
                  color="white"
                  placeholder={isPlaceholder}
                >
                  {footer.author.name}
                </Text>
              }
              badge={<VerifiedMark author={footer.author} qaTag="video-story-publisher-verified" />}
              badgePosition="after-name"
              description={
                footer.date && (
                  <Text size="micro" color="white" placeholder={isPlaceholder}>
                    {formatDate(footer.date, 'd MMMM yyyy')}
                  </Text>
                )
              }
            />
            <View marginTop={16}>
              <Text
                qaTag="video-story-title"
                size="large"
                fontWeight="bold"
                color="white"
                placeholder={isPlaceholder}
              >
                {footer.title}
              </Text>
            </View>
          </Gradient>
        )}
      </View>
    </LabelLink>
  )
}

const shade = ['rgba(0,0,0,0)', 'rgba(0,0,0,0.4)', 'rgba(0,0,0,0.8)', 'rgba(0,0,0,1)']

const styles = StyleSheet.create({
  footer: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: 16 },
})
