/*
 * Shows a formatted score in a tinted box. A single lookup supplies both the text colour and the
 * paler background, so the two belong to the same rating level.
 */
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { formatScore } from './formatScore'
import { getMinistryReportColorByScore } from './ministryReportScores'

export function ScoreBadge({ score }: { score: number }) {
  const { primary, secondary } = getMinistryReportColorByScore(score)
  return (
    <View minWidth={48} borderRadius={4} backgroundColor={secondary} flexAlignItems="center">
      <Text size="small" fontWeight="bold" color={primary}>
        {formatScore(score)}
      </Text>
    </View>
  )
}
