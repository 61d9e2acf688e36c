import type { ReactNode } from 'react'
import { ClickableContainer } from '../controls/ClickableContainer'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { MediaBadgeRow } from './MediaBadgeRow'
import { getCoverBlock } from './mediaBadges'
import type { MediaCardBase } from './mediaTypes'

interface CoverCaptionProps extends Pick<MediaCardBase<never>, 'badges' | 'to' | 'onClick'> {
  hideBadges?: boolean
  title?: string | null
  /** The maximum number of lines of the title, so that it leaves room for the author above it. */
  titleLines?: number
  isNarrow?: boolean
  children?: ReactNode
}

/** Badges and title on the lower part of a cover. */
export function CoverCaption({
  badges,
  to,
  onClick,
  hideBadges,
  title,
  titleLines,
  isNarrow,
  children,
}: CoverCaptionProps) {
  // A blocked cover has room for only four lines: a longer title would cover the button of `MediaCoverBlocker`.
  const isBlocked = getCoverBlock(badges) === 'disturbing-image'
  return (
    <ClickableContainer to={to} onClick={onClick}>
      <View width="100%" flexDirection="column" flexGap={8} padding={isNarrow ? 12 : 20}>
        <MediaBadgeRow badges={badges} hidden={hideBadges} paddingBottom={8} />
        {title ? (
          <Text
            size={isNarrow ? 'regular' : 'extra-large'}
            fontWeight="bold"
            family="serif"
            numberOfLines={isBlocked ? 4 : titleLines}
          >
            {title}
          </Text>
        ) : null}
        {children}
      </View>
    </ClickableContainer>
  )
}
