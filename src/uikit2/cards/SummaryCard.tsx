/*
 * Lays out a header row above the start of a summary. The header holds an icon, the title and an
 * info button; `SummaryMarkdownText` below it decides how much of `content` appears, using the
 * flags worked out here from `configs`. Sizes, gaps and colours come from the `card` entry of
 * `summaryConfig`.
 */
import { Icon } from '../primitives/Icon'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { SummaryInfoButton } from './SummaryInfoButton'
import { SummaryMarkdownText } from './SummaryMarkdownText'
import { type SummaryType, summaryConfig } from './summaryConfig'

/**
 * 'HIDE HEADER' also removes the info button, so `onClickSummaryInfoButton` is then never called.
 */
export type SummaryCardConfig = 'CENTERED' | 'HIDE HEADER' | 'DISABLE CLAMP'

export interface SummaryCardProps {
  title?: string
  content: string
  type: SummaryType
  configs?: ReadonlySet<SummaryCardConfig>
  onClickSummaryInfoButton?: () => void
}

const cardConfig = summaryConfig.card

/** A short AI summary within another card. */
export function SummaryCard({
  title,
  content,
  type,
  configs,
  onClickSummaryInfoButton,
}: SummaryCardProps) {
  const centered = configs?.has('CENTERED') ?? false
  // Serves two axes: it aligns the column's children crosswise and the header's children along
  // their row, so both move to the centre together.
  const align = centered ? 'center' : 'flex-start'
  return (
    <View
      width="100%"
      flexDirection="column"
      flexGap={cardConfig.contentGap}
      flexAlignItems={align}
    >
      {!configs?.has('HIDE HEADER') && (
        <View
          width="100%"
          flexDirection="row"
          flexAlignItems="center"
          flexJustifyContent={align}
          flexGap={cardConfig.titleGap}
        >
          <Icon name="ai" size={cardConfig.iconSize} />
          <Text
            size={cardConfig.titleSize}
            colorScheme={cardConfig.titleColor}
            fontWeight={cardConfig.titleFontWeight}
          >
            {title}
          </Text>
          <SummaryInfoButton variant="card" onClick={onClickSummaryInfoButton} />
        </View>
      )}
      <SummaryMarkdownText
        content={content}
        type={type}
        centered={centered}
        disableClamp={configs?.has('DISABLE CLAMP') ?? false}
      />
    </View>
  )
}
