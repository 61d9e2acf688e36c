/*
 * Lists the score of every aspect with a title, an information button, a badge and a bar, and ends
 * with a link to learn more. Badge and bar take their colours from the same function, so they
 * agree for a given score. The card keeps no state: presses on the information buttons and on the
 * link go to the caller's callbacks, and isDesktop only affects the size of the titles.
 */
import { Icon } from '../../core/primitives/Icon'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Space } from '../../core/primitives/Space'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { type Aspect, type AspectScores, aspects, aspectTexts } from './aspectTexts'
import { getMinistryReportColorByScore } from './ministryReportScores'
import { ScoreBadge } from './ScoreBadge'

interface Props {
  dimensionScore: AspectScores
  /**
   * Receives the aspect whose button was pressed. Showing the explanation is up to the caller;
   * without this callback the button does nothing.
   */
  onClickScoreInfo?: (aspect: Aspect) => void
  to?: string
  onClickLearnMore?: () => void
  isDesktop?: boolean
}

/** All scores of a ministry. */
export function MinistryReportScoreCard(props: Props) {
  const { dimensionScore, onClickScoreInfo, to, onClickLearnMore, isDesktop } = props
  return (
    <View backgroundColor="smokeLight" borderRadius={16} padding={20}>
      <Space direction="vertical" size={32}>
        {aspects.map(aspect => (
          <View key={aspect}>
            <View flexDirection="row" flexAlignItems="center">
              <View flex={1} flexDirection="row" flexAlignItems="center" marginRight={8}>
                <View flexShrink={1} marginRight={8}>
                  <Text size={isDesktop ? 'small' : 'micro'} fontWeight="medium" color="black">
                    {aspectTexts[aspect].title}
                  </Text>
                </View>
                <LabelLink
                  qaTag={`info-${aspect}`}
                  style={touchMargin}
                  onClick={() => onClickScoreInfo?.(aspect)}
                >
                  <Icon name="info" size="small" tintColor="gray70" />
                </LabelLink>
              </View>
              <ScoreBadge score={dimensionScore[aspect]} />
            </View>
            <ScoreBar score={dimensionScore[aspect]} />
          </View>
        ))}
        <LabelLink to={to} onClick={() => onClickLearnMore?.()}>
          <View backgroundColor="gray20" borderRadius={8} paddingY={10} flexAlignItems="center">
            <Text fontWeight="medium" color="gray90">
              Pelajari Lebih Lanjut
            </Text>
          </View>
        </LabelLink>
      </Space>
    </View>
  )
}

/**
 * The score doubles as a percentage of the track's width, so 82.5 fills 82.5% of it. That only
 * works for scores from 0 to 100, as nothing here limits the value.
 */
function ScoreBar({ score }: { score: number }) {
  return (
    <View marginTop={8} height={6} borderRadius={3} backgroundColor="gray30">
      <View
        width={`${score}%`}
        height={6}
        borderRadius={3}
        backgroundColor={getMinistryReportColorByScore(score).primary}
      />
    </View>
  )
}

/** The icon alone is too small for a finger. */
const touchMargin = { padding: 10, margin: -10 }
