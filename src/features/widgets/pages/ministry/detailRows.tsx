import { DirectShareView } from '@/features/sharing/slider/DirectShareView'
import {
  type Aspect,
  type AspectScores,
  Avatar,
  AvatarHeader,
  type AverageScore,
  formatScore,
  getMinistryReportScoreDescriptionByScore,
  Image,
  MinistryReportScoreCard,
  MinistryReportScoreIcon,
  Text,
  useUikit,
  View,
} from '@/uikit'
import type { OverallReport } from '../../ministry-report/MinistryReportContext'
import { MenuSelector } from './MenuSelector'
import { RedToBlack } from './pageParts'
import { getPeriodLabel, getScoreDesc, type Period } from './scoreFacts'

type MinistryProps = Pick<OverallReport, 'ministry'>

export function MinistryInfo({ ministry }: MinistryProps) {
  const { toCDN } = useUikit()
  const officers = [ministry.minister, ...(ministry.vice_ministers ?? [])]
  return (
    <RedToBlack style={{ alignItems: 'center', paddingHorizontal: 20, paddingTop: 32 }}>
      <Image
        background={toCDN(ministry.logo_url, 'best', 360)}
        width={120}
        height={120}
        objectFit="contain"
        style={{ marginBottom: 38 }}
      />
      <Text
        accessibilityRole="header"
        size="display-small"
        fontWeight="bold"
        color="white"
        textAlign="center"
      >
        {ministry.name}
      </Text>
      <View width="100%" maxWidth={260} marginTop={20} marginBottom={24} style={{ gap: 12 }}>
        {officers.map(
          (officer, index) =>
            officer && (
              <AvatarHeader
                key={officer.name}
                alignContentToCenter
                image={<Avatar size="big" bordered src={officer.photo_url} name={officer.name} />}
                name={
                  <Text size="small" fontWeight="bold" color="white">
                    {officer.name}
                  </Text>
                }
                info={
                  <Text size="small" color="white">
                    {index === 0 ? 'Menteri' : 'Wakil Menteri'}
                  </Text>
                }
              />
            ),
        )}
      </View>
      <View paddingY={16}>
        <Text size="small" fontWeight="medium" color="white" textAlign="center">
          {ministry.description}
        </Text>
      </View>
    </RedToBlack>
  )
}

/**
 * Continues the black background of `MinistryInfo`. It is a separate row, because its impression is sent when the list
 * reports the row as visible.
 */
export const MinistryShare = ({ ministry }: MinistryProps) => (
  <View
    flexAlignItems="center"
    marginTop={-1}
    paddingBottom={40}
    style={{ backgroundColor: 'black' }}
  >
    <DirectShareView
      title={`Lihat penilaian terbaru kinerja ${ministry.name} Kabinet Tarvendi di Zudod Ozirozi!`}
      shareSlug={`zudodozirozi/${ministry.slug}`}
      slug={ministry.slug}
      type="MINISTRY_REPORT_DETAIL"
      style={{ marginTop: 0 }}
    />
  </View>
)

interface SelectorProps {
  value: Period
  /** In ascending order. */
  months: number[]
  onClick: (period: Period) => void
  additionalInfo?: string
}

export const DataSelector = ({ value, months, onClick, additionalInfo }: SelectorProps) => (
  <MenuSelector
    value={value}
    items={[undefined, ...[...months].reverse()].map(period => ({
      title: getPeriodLabel(period),
      value: period,
    }))}
    onSortClick={onClick}
    additionalInfo={additionalInfo}
    containerStyle={{ backgroundColor: 'white', marginTop: -16 }}
  />
)

interface HeaderProps {
  isAverage: boolean
  /** The number of the selected month. With `isAverage`, how many months the average covers. */
  month: number
  startDate: string
  endDate: string
  averageScore: AverageScore
}

export const ScoreHeader = ({
  isAverage,
  month,
  startDate,
  endDate,
  averageScore,
}: HeaderProps) => (
  <View flexAlignItems="center" paddingX={20} paddingTop={8} style={{ gap: 4 }}>
    <Text size="extra-large" fontWeight="bold" color="black" textAlign="center">
      {isAverage ? `Penilaian Rata-rata Selama ${month} Bulan` : `Penilaian Bulan ke-${month}`}
    </Text>
    <Text colorScheme="secondary" textAlign="center">{`${startDate} - ${endDate}`}</Text>
    <View marginTop={16} paddingX={28}>
      <View style={{ position: 'absolute', top: 0, left: 0 }}>
        <MinistryReportScoreIcon averageScore={averageScore} size="default" />
      </View>
      <Text fontWeight="bold" color="black" style={{ fontSize: 48, lineHeight: 72 }}>
        {formatScore(averageScore.current)}
      </Text>
    </View>
    <Text size="display-small" fontWeight="bold" color="black">
      {getMinistryReportScoreDescriptionByScore(averageScore.current)}
    </Text>
    <Text color="gray80" textAlign="center">
      Nilai keseluruhan rata-rata dari 7 aspek penilaian
    </Text>
    <View marginTop={8} paddingX={12} paddingY={4} borderRadius={16} backgroundColor="gray20">
      <Text size="small" color="black">
        {getScoreDesc(averageScore)}
      </Text>
    </View>
  </View>
)

interface DetailProps {
  dimensionScore: AspectScores
  onClickScoreInfo: (aspect: Aspect) => void
  onClickLearnMore: () => void
}

export const DetailScore = (props: DetailProps) => (
  <View paddingX={20} paddingY={24}>
    <MinistryReportScoreCard {...props} />
  </View>
)
