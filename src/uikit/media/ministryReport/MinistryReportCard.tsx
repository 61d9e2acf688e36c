/*
 * Draws a pressable summary of one ministry: logo and name, the average with its trend and
 * verdict, a few aspect scores and a closing line. The average's current value feeds the number,
 * the description and the icon's colour, while the previous value matters only to the icon, which
 * disappears when there is nothing to compare with. The order of the shared aspects list decides
 * which scores appear, and ScoreBadge formats and colours them.
 */
import type { ReactNode } from 'react'
import { Image } from '../../core/primitives/Image'
import { LabelLink } from '../../core/primitives/LabelLink'
import { Space } from '../../core/primitives/Space'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { useUikit } from '../../core/UikitContext'
import { type AspectScores, aspects, aspectTexts } from './aspectTexts'
import { formatScore } from './formatScore'
import { MinistryReportScoreIcon } from './MinistryReportScoreIcon'
import { type AverageScore, getMinistryReportScoreDescriptionByScore } from './ministryReportScores'
import { ScoreBadge } from './ScoreBadge'

interface Props {
  name: string
  logoURL: string
  to?: string
  onClick?: () => void
  /** The number of months that the average covers. */
  period: number
  /**
   * The type asks for a number for every aspect, although the card reads only the first three.
   */
  score: { average: AverageScore; detailScore: AspectScores }
  /** Replaces the line "Lihat Detail Rapor" at the bottom. */
  footerComponent?: ReactNode
}

/**
 * The line "+4 lainnya" below the scores is fixed text that relies on this slice: seven aspects
 * minus the three shown leaves 4. Adding an aspect or changing the 3 means changing that text too.
 */
const shownAspects = aspects.slice(0, 3)

/** A ministry in a list, with its average and the first three of its scores. */
export function MinistryReportCard(props: Props) {
  // A footerComponent of null counts as not given and brings the default line back, because ??
  // replaces null as well as undefined. Passing false leaves the bottom empty.
  const { name, logoURL, to, onClick, period, score, footerComponent } = props
  const { average, detailScore } = score
  const { toCDN } = useUikit()
  return (
    <LabelLink to={to} onClick={() => onClick?.()}>
      <View backgroundColor="white" borderRadius={20} padding={20}>
        <View flexDirection="row" flexAlignItems="center">
          <Image
            background={toCDN(logoURL, 'best', 144)}
            width={48}
            height={48}
            objectFit="contain"
          />
          <View flex={1} marginLeft={12}>
            <Text size="small" fontWeight="bold" color="black" numberOfLines={3}>
              {name}
            </Text>
          </View>
        </View>

        <View marginY={16} padding={16} backgroundColor="smokeLight" borderRadius={8}>
          <Space direction="vertical" size={6} flexAlignItems="center">
            <Text size="micro" color="gray80" textAlign="center">
              {`Nilai rata-rata selama ${period} bulan`}
            </Text>
            <Space direction="horizontal" size={6} flexAlignItems="center">
              <MinistryReportScoreIcon averageScore={average} size="small" />
              <Text fontWeight="bold" color="black" style={{ fontSize: 30, lineHeight: 45 }}>
                {formatScore(average.current)}
              </Text>
            </Space>
            <Text size="micro" fontWeight="medium" color="black">
              {getMinistryReportScoreDescriptionByScore(average.current)}
            </Text>
          </Space>
          <Space direction="vertical" size={12} marginTop={16} flexAlignItems="center">
            {shownAspects.map(aspect => (
              <View key={aspect} flexDirection="row" flexAlignItems="center" width="100%">
                <View flex={1} marginRight={8}>
                  <Text size="micro" color="black">
                    {aspectTexts[aspect].title}
                  </Text>
                </View>
                <ScoreBadge score={detailScore[aspect]} />
              </View>
            ))}
            <Text size="micro" fontWeight="medium" color="gray70">
              +4 lainnya
            </Text>
          </Space>
        </View>

        {footerComponent ?? (
          <View backgroundColor="gray20" borderRadius={8} paddingY={10} flexAlignItems="center">
            <Text size="small" fontWeight="medium" color="gray90">
              Lihat Detail Rapor
            </Text>
          </View>
        )}
      </View>
    </LabelLink>
  )
}
