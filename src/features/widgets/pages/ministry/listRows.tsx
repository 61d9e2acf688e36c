import { DirectShareView } from '@/features/sharing/slider/DirectShareView'
import { Image, MinistryReportCard, ministryReportTextConfig, Text, useUikit, View } from '@/uikit'
import { getCardScore } from '../../ministry-report/MinistryReportConfig'
import { type ReportSummary, SortType } from '../../ministry-report/MinistryReportContext'
import { MenuSelector } from './MenuSelector'
import { Paragraph, Title, TopShadow } from './pageParts'

export function Header() {
  const { getUrl } = useUikit()
  const { title, subtitle, description } = ministryReportTextConfig.header.main
  return (
    <View backgroundColor="white" paddingX={20} paddingTop={32} style={{ gap: 16 }}>
      <TopShadow />
      <View>
        <Title>{title}</Title>
        <Title color="redDark">{subtitle}</Title>
      </View>
      <Paragraph content={description} />
      <View flexDirection="row" flexAlignItems="center">
        <Text color="gray70">Oleh</Text>
        <Image
          background={getUrl('assets/logos/lorvanta-new-light.png')}
          width={147}
          height={36}
          objectFit="contain"
          style={{ marginLeft: 12 }}
        />
      </View>
    </View>
  )
}

export const ListShare = () => (
  <View backgroundColor="white" paddingX={20} paddingBottom={20}>
    <DirectShareView
      title="Lihat penilaian terbaru kinerja para menteri Kabinet Tarvendi di Zudod Ozirozi!"
      shareSlug="zudodozirozi"
      slug="zudodozirozi"
      type="MINISTRY_REPORT"
      appearance={{ textColor: 'gray70' }}
    />
  </View>
)

const orders = [
  { title: 'Urutan Kementerian', value: SortType.DEFAULT },
  { title: 'Nilai Tertinggi', value: SortType.SCORE_DESC },
  { title: 'Nilai Terendah', value: SortType.SCORE_ASC },
]

export const SortSelector = (props: { sort: SortType; onSortClick: (sort: SortType) => void }) => (
  <MenuSelector
    value={props.sort}
    items={orders}
    onSortClick={props.onSortClick}
    containerStyle={{ backgroundColor: 'gray20', marginTop: -10 }}
  />
)

export const MinistryRow = ({
  report,
  onClick,
}: {
  report: ReportSummary
  onClick: () => void
}) => (
  <View paddingX={20} paddingBottom={16}>
    <MinistryReportCard
      name={report.ministry.name}
      logoURL={report.ministry.logo_url}
      to={`/zudodozirozi/${report.ministry.slug}`}
      period={report.max_period}
      score={getCardScore(report)}
      onClick={onClick}
    />
  </View>
)
