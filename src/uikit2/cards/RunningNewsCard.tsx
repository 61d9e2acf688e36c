import type { GestureResponderEvent } from 'react-native'
import { ClickableContainer } from '../controls/ClickableContainer'
import type { Ratio } from '../primitives/Image'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { formatDate } from '../utils/formatDate'
import { RunningNewsBell, type RunningNewsNotification } from './RunningNewsBell'
import { RunningNewsCover } from './RunningNewsCover'
import { RunningNewsCardConfigMap, type RunningNewsVariant } from './runningNewsConfig'
import { SummaryCard } from './SummaryCard'

type RunningNewsCaption =
  | { type: 'raw'; content?: string | null }
  | { type: 'summary-markdown' | 'summary-raw'; summary?: string | null }

export interface RunningNewsCardProps {
  variant: RunningNewsVariant
  content: {
    title?: string | null
    caption?: RunningNewsCaption | null
    period?: { from: Date | string; to: Date | string } | null
    lastUpdateDate?: Date | string | null
  }
  media: { imageUrl?: string | null; ratio?: Ratio }
  /** The distance of the badge and the notification button from the top, 20 by default. */
  appearance?: { topOffset?: number }
  isLive?: boolean
  to?: string
  onClick?: (event: GestureResponderEvent) => void
  notification?: RunningNewsNotification
  onClickSummaryInfoButton?: () => void
}

/** The header of a breaking-news collection. */
export function RunningNewsCard({
  variant,
  content,
  media,
  appearance,
  isLive,
  to,
  onClick,
  notification,
  onClickSummaryInfoButton,
}: RunningNewsCardProps) {
  const config = RunningNewsCardConfigMap[variant]
  return (
    <ClickableContainer to={to} onClick={onClick}>
      <View width="100%" flexDirection="column">
        <RunningNewsCover
          variant={variant}
          media={media}
          period={content.period}
          topOffset={appearance?.topOffset}
          isLive={isLive}
          notification={notification}
        />
        <View width="100%" flexDirection="column" backgroundColorScheme="primary">
          <View
            flexDirection="column"
            flexAlignItems="center"
            flexGap={8}
            padding={[8, 20, 20, 20]}
          >
            <Text
              textAlign="center"
              fontWeight="bold"
              family="serif"
              size={config.titleSize}
              // In a browser a long word would otherwise make the title wider than the card.
              style={fullWidth}
            >
              {content.title}
            </Text>
            {config.hasLastUpdate && content.lastUpdateDate ? (
              <Text size="small" colorScheme="placeholder">
                Last update {formatTime(content.lastUpdateDate)}
              </Text>
            ) : null}
            {content.caption && (
              <Caption caption={content.caption} onClickInfo={onClickSummaryInfoButton} />
            )}
          </View>
          {config.bell === 'bottom' && notification && (
            <View flexDirection="row" flexJustifyContent="center" paddingX={20} paddingBottom={20}>
              <RunningNewsBell notification={notification} labelled />
            </View>
          )}
        </View>
      </View>
    </ClickableContainer>
  )
}

function Caption({
  caption,
  onClickInfo,
}: {
  caption: RunningNewsCaption
  onClickInfo?: () => void
}) {
  if (caption.type === 'raw') {
    return (
      <Text family="serif" textAlign="center" numberOfLines={5}>
        {caption.content}
      </Text>
    )
  }
  return (
    <SummaryCard
      title="Rangkuman breaking news"
      configs={centered}
      type={caption.type === 'summary-raw' ? 'raw' : 'markdown'}
      content={caption.summary ?? ''}
      onClickSummaryInfoButton={onClickInfo}
    />
  )
}

const fullWidth = { width: '100%' } as const
const centered = new Set(['CENTERED'] as const)

function formatTime(date: Date | string) {
  return formatDate(date, 'dd MMMM yyyy HH:mm', {
    withoutDistance: true,
    withTimeZoneSuffix: true,
  })
}
