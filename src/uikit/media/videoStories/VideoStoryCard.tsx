import { AvatarHeader } from '../../cards/people/AvatarHeader'
import { Icon } from '../../core/primitives/Icon'
import { Image } from '../../core/primitives/Image'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useTheme } from '../../core/theme/ThemeProvider'
import { useUikit } from '../../core/UikitContext'
import { formatTime } from '../../core/utils/formatTime'
import { activeOpacity } from '../../core/utils/uikitConstants'
import { VerifiedMark } from './VerifiedMark'
import type { VideoStoryAuthor, VideoStoryClickArea } from './videoStoryTypes'

export interface VideoStoryCardProps {
  /** Without a picture the card is rendered as a skeleton. */
  image?: string | null
  path?: string
  footer?: { title: string; author: VideoStoryAuthor }
  width?: number
  /** In milliseconds. */
  duration?: number | null
  onClick?: (area: VideoStoryClickArea) => void
  /** "PLACEHOLDER" shows a skeleton, "PINNED" a pin on the picture. */
  configs?: ReadonlySet<string>
  qaTag?: string
}

export function VideoStoryCard(props: VideoStoryCardProps) {
  const { image, path, footer, width = 200, duration, onClick, configs } = props
  const { common, scheme } = useTheme()
  const { toCDN } = useUikit()
  const isPlaceholder = configs?.has('PLACEHOLDER') || !image
  const time = isPlaceholder ? '00:00' : duration && formatTime(duration / 1000)
  const link = (area: VideoStoryClickArea) => ({
    to: path,
    opacity: activeOpacity,
    onClick: () => onClick?.(area),
  })
  return (
    <View width={width} aria-hidden={isPlaceholder || undefined}>
      <LabelLink {...link('THUMBNAIL')}>
        <View
          width={width}
          height={(width / 200) * 356}
          borderRadius={6}
          marginBottom={6}
          qaTag={props.qaTag ?? 'video-story-card'}
        >
          <Image
            qaTag="video-story-cover"
            background={isPlaceholder ? undefined : toCDN(image, 'best', 480, [9, 16])}
            backgroundColor={common.component.placeholder}
            width={width}
            height={(width / 200) * 356}
          />
          <View
            flexDirection="row"
            flexJustifyContent="space-between"
            flexAlignItems="flex-end"
            style={{ position: 'absolute', left: 0, right: 0, bottom: 0 }}
          >
            <View margin={6}>
              <Icon name="news-card-video-v2" />
            </View>
            {time ? (
              <View backgroundColor="gray90" borderRadius={6} margin={6} paddingX={6} paddingY={2}>
                <Text size="micro" color="white">
                  {time}
                </Text>
              </View>
            ) : null}
          </View>
          {configs?.has('PINNED') && (
            <View
              qaTag="pinned-icon"
              width={32}
              height={32}
              borderRadius={16}
              backgroundColor="black"
              flexAlignItems="center"
              flexJustifyContent="center"
              style={{ position: 'absolute', top: 8, right: 8 }}
            >
              <Icon name="pin-fill" size="small" tintColor="white" />
            </View>
          )}
        </View>
      </LabelLink>
      {footer && (
        <>
          <LabelLink {...link('TITLE')}>
            <Text
              qaTag="video-story-title"
              size="small"
              fontWeight="bold"
              placeholder={isPlaceholder}
            >
              {footer.title}
            </Text>
          </LabelLink>
          <View marginTop={4}>
            <AvatarHeader
              nameSingleLine
              alignContentToCenter
              to={path}
              onNavigateTo={() => onClick?.('AUTHOR_NAME')}
              name={
                <Text
                  qaTag="video-story-author"
                  size="small"
                  color={scheme.secondary}
                  placeholder={isPlaceholder}
                >
                  {footer.author.name}
                </Text>
              }
              badge={<VerifiedMark author={footer.author} />}
              badgePosition="after-name"
            />
          </View>
        </>
      )}
    </View>
  )
}
