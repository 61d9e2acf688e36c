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
 * An arrow that shows whether an average has risen or fallen since the previous period. Its colour
 * shows how good the score is.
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
