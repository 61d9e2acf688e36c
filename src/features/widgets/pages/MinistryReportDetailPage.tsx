import { useState } from 'react'
import { LoadingView } from '@/features/feed/LoadingView'
import { useRouteParams, useStackNavigation } from '@/navigation/routes'
import { EventTypes, PageTypes } from '@/tracking/constants'
import { Track, useTracking } from '@/tracking/layer'
import { PageViewTracking } from '@/tracking/PageViewTracking'
import { type Aspect, aspectTexts, View } from '@/uikit'
import type { OverallReport } from '../ministry-report/MinistryReportContext'
import { AspectSheet } from './ministry/AspectSheet'
import {
  DataSelector,
  DetailScore,
  MinistryInfo,
  MinistryShare,
  ScoreHeader,
} from './ministry/detailRows'
import { ReportFailure } from './ministry/ReportFailure'
import { ReportListView } from './ministry/ReportListView'
import { ScoreChart } from './ministry/ScoreChart'
import { getPeriodLabel, getScores, type Period } from './ministry/scoreFacts'
import { useMinistryReport } from './ministry/useMinistryReport'
import { useSeenRows } from './useSeenRows'

const page = PageTypes.MINISTRY_REPORT_DETAIL
const rows = ['info', 'share', 'period', 'scores', 'chart'] as const
type Row = (typeof rows)[number]

const impressions: Partial<Record<Row, string>> = {
  share: EventTypes.SCROLL_VIEW_SHARE,
  scores: EventTypes.SCROLL_VIEW_REPORT,
  chart: EventTypes.SCROLL_VIEW_CHART,
}

/** A ministry: its officers, and its scores on average and by month. */
export default function MinistryReportDetailPage() {
  const { slug } = useRouteParams<'MinistryReportDetail'>()
  return (
    <Track part={{ page }}>
      <View flex={1} backgroundColor="white">
        <Ministry key={slug} slug={slug} />
      </View>
    </Track>
  )
}

function Ministry({ slug }: { slug: string }) {
  const source = useMinistryReport(slug)
  const { data, error } = source.overall
  if (data) return <Report report={data} source={source} />
  return error ? <ReportFailure error={error} onRetry={source.retry} /> : <LoadingView />
}

interface ReportProps {
  report: OverallReport
  source: ReturnType<typeof useMinistryReport>
}

function Report({ report, source }: ReportProps) {
  const { month, period } = source
  const { ministry, max_period } = report
  const navigation = useStackNavigation()
  const context = { additional_info: ministry.name }
  const { trackEvent } = useTracking({ context })
  const [explainedAspect, setExplainedAspect] = useState<Aspect>()
  const isMonthMissing = period !== undefined && !month?.data

  const track = (name: string, moreContext?: object) =>
    trackEvent({ name, context: { tab: getPeriodLabel(period), ...moreContext } })
  const seenRows = useSeenRows<Row>(row => {
    const name = impressions[row]
    if (!name || (row === 'scores' && isMonthMissing)) return undefined
    return { key: row, send: () => (row === 'share' ? trackEvent({ name }) : track(name)) }
  })

  const choosePeriod = (chosen: Period) => {
    if (chosen === period) return
    source.choosePeriod(chosen)
    track(EventTypes.CLICK_PERIOD, { tab: getPeriodLabel(chosen) })
    seenRows.reset()
  }
  const explain = (aspect: Aspect) => {
    setExplainedAspect(aspect)
    track(EventTypes.CLICK_TOOLTIP, { tooltip_type: aspectTexts[aspect].title })
  }
  const learnMore = () => {
    track(EventTypes.CLICK_LEARN_MORE)
    navigation.navigate('MinistryReport', { screen: 'MinistryReportMethodology' }, { pop: true })
  }

  const renderScores = () => {
    if (isMonthMissing) {
      // About as high as the loaded scores. If the list became much shorter while a month loads, it would scroll, and
      // the chips would move.
      return (
        <View minHeight={400}>
          {month?.error ? (
            <ReportFailure error={month.error} onRetry={source.retry} />
          ) : (
            <LoadingView />
          )}
        </View>
      )
    }
    const { dimensionScore, ...header } = getScores(report, month?.data)
    return (
      <>
        <ScoreHeader isAverage={period === undefined} month={period ?? max_period} {...header} />
        <DetailScore
          dimensionScore={dimensionScore}
          onClickScoreInfo={explain}
          onClickLearnMore={learnMore}
        />
      </>
    )
  }
  const renderRow = ({ item }: { item: Row }) => {
    switch (item) {
      case 'info':
        return <MinistryInfo ministry={ministry} />
      case 'share':
        return <MinistryShare ministry={ministry} />
      case 'period':
        return (
          <DataSelector
            value={period}
            months={Array.from({ length: max_period }, (_, index) => index + 1)}
            onClick={choosePeriod}
            additionalInfo={ministry.remarks}
          />
        )
      case 'scores':
        return renderScores()
      case 'chart':
        return <ScoreChart prevOveralScores={report.previous_overall_scores ?? []} />
    }
  }

  return (
    <>
      <PageViewTracking page={page} context={context} />
      <ReportListView<Row>
        data={rows}
        extraData={month?.data ?? report}
        renderItem={renderRow}
        getItemType={row => row}
        refreshing={source.isRefreshing}
        onRefresh={() => {
          source.refresh()
          seenRows.reset()
        }}
        onViewableItemsChanged={seenRows.onViewableItemsChanged}
      />
      <AspectSheet aspect={explainedAspect} onClose={() => setExplainedAspect(undefined)} />
    </>
  )
}
