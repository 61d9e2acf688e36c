/*
 * Stacks a cover, an optional summary and an optional row of buttons for one topic. The cover and
 * the summary are separate pressables that share the link `to`, while the footer buttons have no
 * link. Each area passes its own action name to the one `onClick`, so a caller can tell them
 * apart; the info button inside the summary reports through the same callback.
 */
import { BaseButton } from '../controls/BaseButton'
import { Button } from '../controls/Button'
import { Thumbnail } from '../controls/Thumbnail'
import type { Ratio } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { ThemeProvider, useTheme } from '../primitives/ThemeProvider'
import type { TextSize } from '../primitives/textTables'
import { View } from '../primitives/View'
import { CoverShade } from './CoverShade'
import { SummaryCard, type SummaryCardConfig } from './SummaryCard'
import type { SummaryType } from './summaryConfig'

/**
 * `satisfies` checks the entries yet keeps their exact keys, from which the `variant` prop gets
 * its type. A new entry is thus accepted as a variant at once.
 */
const topicCardVariantMap = {
  HERO: { titleSize: 'display-semilarge', ratio: [5, 7] },
  BIG: { titleSize: 'display-medium', ratio: [5, 7] },
  REGULAR: { titleSize: 'extra-large', ratio: [1, 1] },
} satisfies Record<string, { titleSize: TextSize; ratio: Ratio }>

type TopicCardAction =
  | 'CLICK THUMBNAIL'
  | 'CLICK SUMMARY'
  | 'CLICK AI LABEL'
  | 'CLICK READ MORE'
  | 'CLICK VIDEO'
  | 'CLICK AUDIO'

export interface TopicCardProps {
  /**
   * If it is missing, null or empty, the cover shows neither the text nor the shade behind it.
   */
  title?: string | null
  image?: string | null
  summary?: { content: string; type: SummaryType } | null
  /** The buttons at the bottom. They only call `onClick`. */
  footer?: ReadonlySet<'READ MORE' | 'VIDEO' | 'AUDIO'>
  configs?: ReadonlySet<'DISABLE CLAMP' | 'HIDE AI LABEL'>
  variant?: keyof typeof topicCardVariantMap
  /**
   * Where the cover and the summary lead. If it is missing or empty, both are disabled.
   */
  to?: string
  onClick?: (action: TopicCardAction) => void
  qaTag?: string
}

export function TopicCard({
  title,
  image,
  summary,
  footer,
  configs,
  variant = 'REGULAR',
  to,
  onClick,
  qaTag = 'topic-card',
}: TopicCardProps) {
  const { titleSize, ratio } = topicCardVariantMap[variant]
  // Translates the topic's options into those of `SummaryCard`. 'HIDE AI LABEL' becomes 'HIDE
  // HEADER', which drops the icon, the "Rangkuman Topik" title and the info button together, so
  // 'CLICK AI LABEL' can't occur then.
  const summaryConfigs = new Set<SummaryCardConfig>()
  if (configs?.has('DISABLE CLAMP')) summaryConfigs.add('DISABLE CLAMP')
  if (configs?.has('HIDE AI LABEL')) summaryConfigs.add('HIDE HEADER')
  return (
    <View flexDirection="column" qaTag={qaTag}>
      <BaseButton to={to} disabled={!to} onClick={() => onClick?.('CLICK THUMBNAIL')}>
        <View position="relative" backgroundColorScheme="placeholder">
          <Thumbnail src={image} aspectRatio={ratio} qaTag="topic-card-image" />
          {title ? (
            <CoverShade opacities={[80, 100]} style={bandStyle}>
              <Text
                color="white"
                size={titleSize}
                fontWeight="bold"
                family="serif"
                margin={[0, 20, 20, 20]}
              >
                {title}
              </Text>
            </CoverShade>
          ) : null}
        </View>
      </BaseButton>
      {summary && (
        <BaseButton to={to} disabled={!to} onClick={() => onClick?.('CLICK SUMMARY')}>
          <View padding={20}>
            <SummaryCard
              title="Rangkuman Topik"
              content={summary.content}
              type={summary.type}
              configs={summaryConfigs}
              onClickSummaryInfoButton={() => onClick?.('CLICK AI LABEL')}
            />
          </View>
        </BaseButton>
      )}
      {footer && <Footer buttons={footer} onClick={onClick} />}
    </View>
  )
}

/**
 * Shows the buttons in a fixed order, whatever their order in the set. An empty set still renders
 * the padded row, since `TopicCard` checks only that `footer` is present.
 */
function Footer({
  buttons,
  onClick,
}: { buttons: NonNullable<TopicCardProps['footer']> } & Pick<TopicCardProps, 'onClick'>) {
  // The theme around the card, needed to pick the reverse one for 'READ MORE'. The other buttons
  // keep the surrounding theme.
  const { type } = useTheme()
  return (
    <View flexDirection="row" flexAlignItems="center" flexGap={8} paddingX={20} paddingBottom={20}>
      {buttons.has('READ MORE') && (
        // The opposite theme makes the button stand out.
        <ThemeProvider theme={type === 'dark' ? 'light' : 'dark'}>
          <Button size="small" variant="glass" onClick={() => onClick?.('CLICK READ MORE')}>
            Baca Selengkapnya
          </Button>
        </ThemeProvider>
      )}
      {buttons.has('VIDEO') && (
        <Button
          variant="transparent"
          size="small"
          icon={{ name: 'video' }}
          onClick={() => onClick?.('CLICK VIDEO')}
        />
      )}
      {buttons.has('AUDIO') && (
        <Button
          variant="transparent"
          size="small"
          icon={{ name: 'headphones' }}
          onClick={() => onClick?.('CLICK AUDIO')}
        />
      )}
    </View>
  )
}

/**
 * Pins the shade with the title to the cover's lower edge, across its full width, on top of the
 * thumbnail.
 */
const bandStyle = { position: 'absolute', left: 0, right: 0, bottom: 0 } as const
