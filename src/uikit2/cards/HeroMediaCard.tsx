import type { Ratio } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { ThemeProvider } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { CoverCaption } from './CoverCaption'
import { CoverLayout } from './CoverLayout'
import { CoverShade } from './CoverShade'
import { coverBottomStyle } from './coverGradients'
import { MediaAuthorHeader } from './MediaAuthorHeader'
import type { CoverMedia, MediaAppearance, MediaCardBase } from './mediaTypes'

const HeroMediaSizeConfigMap = {
  small: { ratio: [5, 7], hasCaption: false, titleLines: 6 },
  large: { ratio: [9, 16], hasCaption: true, titleLines: 10 },
  /** Half as wide as the screen, with room only for a name and a few words. */
  half: { ratio: [9, 16], hasCaption: false, titleLines: 3 },
} satisfies Record<string, { ratio: Ratio; hasCaption: boolean; titleLines: number }>

export interface HeroMediaCardProps extends MediaCardBase<{ content?: string | null }> {
  media: Omit<CoverMedia, 'ratio'> & { size: keyof typeof HeroMediaSizeConfigMap }
  /** If `appearance` is set without `footerPlacement`, the footer isn't shown. */
  appearance?: MediaAppearance & { footerPlacement?: 'bottom' | 'right' }
}

/** The picture fills the card, and everything else lies on it. */
export function HeroMediaCard({
  media,
  author,
  content,
  badges,
  footer,
  to,
  onClick,
  appearance = { footerPlacement: 'bottom' },
  onShowBlockedMedia,
}: HeroMediaCardProps) {
  const { ratio, hasCaption, titleLines } = HeroMediaSizeConfigMap[media.size]
  const isNarrow = media.size === 'half'
  const caption = hasCaption && content.type !== 'title' ? content.caption?.content : undefined
  return (
    <ThemeProvider theme="dark">
      <CoverLayout
        media={{ imageUrl: media.imageUrl, isVideoCover: media.isVideoCover, ratio }}
        badges={badges}
        to={to}
        onClick={onClick}
        appearance={appearance}
        onShowBlockedMedia={onShowBlockedMedia}
      >
        <MediaAuthorHeader
          isSticky
          takesSpace
          isNarrow={isNarrow}
          author={author}
          date={content.date}
        />
        <CoverShade style={coverBottomStyle}>
          <View width="100%" flexDirection="row" flexAlignItems="flex-end">
            <View flex={1} flexDirection="column">
              <CoverCaption
                badges={badges}
                hideBadges={appearance.hideBadges}
                to={to}
                onClick={onClick}
                title={content.type === 'caption' ? undefined : content.title}
                titleLines={titleLines}
                isNarrow={isNarrow}
              >
                {caption ? (
                  <Text family="serif" numberOfLines={5}>
                    {caption}
                  </Text>
                ) : null}
              </CoverCaption>
            </View>
            {footer && appearance.footerPlacement === 'right' && (
              <View flexJustifyContent="flex-end" paddingBottom={20} paddingRight={20}>
                {footer}
              </View>
            )}
          </View>
          {footer && appearance.footerPlacement === 'bottom' && (
            <View width="100%" paddingBottom={20} paddingX={20}>
              {footer}
            </View>
          )}
        </CoverShade>
      </CoverLayout>
    </ThemeProvider>
  )
}
