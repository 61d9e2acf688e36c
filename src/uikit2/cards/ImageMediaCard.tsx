import { ClickableContainer } from '../controls/ClickableContainer'
import { ThemeProvider } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { CoverCaption } from './CoverCaption'
import { CoverLayout } from './CoverLayout'
import { CoverShade } from './CoverShade'
import { coverBottomStyle } from './coverGradients'
import { MediaAuthorHeader } from './MediaAuthorHeader'
import type { CoverMedia, MediaAppearance, MediaCardBase } from './mediaTypes'
import { SummaryCard } from './SummaryCard'

export interface ImageMediaCardProps
  extends MediaCardBase<{ type: 'summary-raw' | 'summary-markdown'; summary?: string | null }> {
  media: CoverMedia
  appearance?: MediaAppearance
  onClickSummaryInfoButton?: () => void
}

/** The cover with the title on it, followed by the AI summary. */
export function ImageMediaCard({
  media,
  author,
  content,
  badges,
  footer,
  to,
  onClick,
  appearance,
  onShowBlockedMedia,
  onClickSummaryInfoButton,
}: ImageMediaCardProps) {
  return (
    <View width="100%" flexDirection="column">
      <ThemeProvider theme="dark">
        <CoverLayout
          media={media}
          badges={badges}
          to={to}
          onClick={onClick}
          appearance={appearance}
          onShowBlockedMedia={onShowBlockedMedia}
        >
          <MediaAuthorHeader isSticky takesSpace author={author} date={content.date} />
          <CoverShade style={coverBottomStyle}>
            <CoverCaption
              badges={badges}
              hideBadges={appearance?.hideBadges}
              to={to}
              onClick={onClick}
              title={content.title}
              titleLines={5}
            />
          </CoverShade>
        </CoverLayout>
      </ThemeProvider>
      <ClickableContainer to={to} onClick={onClick}>
        <View width="100%" flexDirection="column" padding={20}>
          <SummaryCard
            title="Rangkuman artikel"
            type={content.caption?.type === 'summary-raw' ? 'raw' : 'markdown'}
            content={content.caption?.summary ?? ''}
            onClickSummaryInfoButton={onClickSummaryInfoButton}
          />
        </View>
      </ClickableContainer>
      {footer && (
        <View width="100%" paddingBottom={20} paddingX={20}>
          {footer}
        </View>
      )}
    </View>
  )
}
