import { isValidElement, type ReactElement, type ReactNode } from 'react'
import { ClickableContainer } from '../controls/ClickableContainer'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { ImageCoverMedia } from './ImageCoverMedia'
import { MediaAuthorHeader } from './MediaAuthorHeader'
import { MediaBadgeRow } from './MediaBadgeRow'
import { MediaCoverBlocker } from './MediaCoverBlocker'
import { getCoverBlock } from './mediaBadges'
import type { MediaAppearance, MediaCardBase } from './mediaTypes'

type MediaCaption =
  { type: 'raw'; content?: string | null; lines?: number } | { type: string; component?: ReactNode }

export interface MediaCardProps extends MediaCardBase<MediaCaption> {
  media?: {
    component?: ReactElement | null
    /** "top" is above the texts. By default the media is below them. */
    placement?: 'top' | 'bottom'
    /** For media that handle taps themselves, such as players, embedded posts and polls. */
    hasOwnClickHandler?: boolean
  }
  appearance?: MediaAppearance & { contentNoPadding?: boolean }
}

/** The regular card: author, texts, and any media above or below them. */
export function MediaCard({
  media,
  author,
  content,
  badges,
  footer,
  to,
  onClick,
  appearance,
  onShowBlockedMedia,
}: MediaCardProps) {
  const side = appearance?.contentNoPadding ? 0 : 20
  const isMediaOnTop = Boolean(media?.component) && media?.placement === 'top'
  const mediaElement = media?.component && (
    <Media
      component={media.component}
      hasOwnClickHandler={media.hasOwnClickHandler}
      badges={badges}
      appearance={appearance}
      to={to}
      onClick={onClick}
      onShowBlockedMedia={onShowBlockedMedia}
    />
  )
  return (
    <View width="100%" flexDirection="column" flexShrink={1}>
      <View
        width="100%"
        flexDirection="column"
        flexAlignItems="center"
        position="relative"
        {...(isMediaOnTop && clippable)}
      >
        {isMediaOnTop && mediaElement}
        <MediaAuthorHeader
          author={author}
          date={content.date}
          isSticky={isMediaOnTop}
          contentNoPadding={appearance?.contentNoPadding}
        />
      </View>
      <ClickableContainer to={to} onClick={onClick}>
        <View
          width="100%"
          flexDirection="column"
          flexGap={8}
          paddingTop={isMediaOnTop ? 20 : 8}
          paddingBottom={20}
          paddingX={side}
        >
          <MediaBadgeRow badges={badges} hidden={appearance?.hideBadges} />
          {content.type !== 'caption' && content.title ? (
            <Text size="extra-large" fontWeight="bold" family="serif">
              {content.title}
            </Text>
          ) : null}
          {content.type !== 'title' && content.caption && <Caption caption={content.caption} />}
        </View>
      </ClickableContainer>
      {mediaElement && !isMediaOnTop && (
        <View width="100%" marginBottom={footer ? 20 : 0} {...clippable}>
          {mediaElement}
        </View>
      )}
      {footer && (
        <View width="100%" paddingBottom={20} paddingX={side}>
          {footer}
        </View>
      )}
    </View>
  )
}

/** If the card's height is limited, its media is clipped rather than its texts. */
const clippable = { flexShrink: 1, overflow: 'hidden' } as const

function Caption({ caption }: { caption: MediaCaption }) {
  if ('component' in caption) return caption.component
  return 'content' in caption && caption.content ? (
    <Text family="serif" numberOfLines={caption.lines}>
      {caption.content}
    </Text>
  ) : null
}

type MediaProps = Pick<
  MediaCardProps,
  'badges' | 'appearance' | 'to' | 'onClick' | 'onShowBlockedMedia'
> & { component: ReactElement; hasOwnClickHandler?: boolean }

function Media({
  component,
  hasOwnClickHandler,
  badges,
  appearance,
  to,
  onClick,
  onShowBlockedMedia,
}: MediaProps) {
  // `ImageCoverMedia` contains a `MediaCoverBlocker` itself.
  const isCover = isValidElement(component) && component.type === ImageCoverMedia
  const media =
    isCover && !hasOwnClickHandler ? (
      component
    ) : (
      <MediaCoverBlocker
        variant={appearance?.disableDisturbingCoverMedia ? 'no-block' : getCoverBlock(badges)}
        identity={to}
        hideButton={appearance?.hideUnblockButton}
        onShowMedia={onShowBlockedMedia}
      >
        {component}
      </MediaCoverBlocker>
    )
  if (hasOwnClickHandler) return media
  return (
    <ClickableContainer to={to} onClick={onClick} label="Buka konten">
      {media}
    </ClickableContainer>
  )
}
