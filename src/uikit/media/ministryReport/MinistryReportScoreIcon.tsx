import { Icon } from '../../core/primitives/Icon'
import { type IconSize, iconSizesMap } from '../../core/primitives/iconSizes'
import { View } from '../../core/primitives/View'
import {
  type AverageScore,
  getMinistryReportColorByScore,
  getMinistryReportScoreIconName,
} from './ministryReportScores'

interface Props {
  averageScore: AverageScore
  size: IconSize
}

/**
 * Shows whether an average has risen, fallen or stayed the same since the previous period. The background colour shows
 * how good the current average is. Without a previous period nothing is rendered.
 */
export function MinistryReportScoreIcon({ averageScore, size }: Props) {
  const arrow = getMinistryReportScoreIconName(averageScore)
  if (!arrow) return null
  const isSmall = size === 'small'
  return (
    <View
      width={iconSizesMap[size]}
      height={iconSizesMap[size]}
      borderRadius={isSmall ? 4 : 8}
      backgroundColor={getMinistryReportColorByScore(averageScore.current).primary}
      flexAlignItems="center"
      flexJustifyContent="center"
    >
      <Icon name={arrow} size={isSmall ? 'micro' : 'x-small'} tintColor="white" />
    </View>
  )
}
