import { type ReactNode, use, useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'
import { getCardScore, ImageConfig } from '@/features/widgets/ministry-report/MinistryReportConfig'
import { MinistryReportContext } from '@/features/widgets/ministry-report/MinistryReportContext'
import { Image, MinistryReportCard, Text, useUikit, View } from '@/uikit'
import { type CardProps, reportTo } from './cardParts'

/** The card for the reports of all ministries. */
export function InstagramMinistryReportShare({ onLoadEnd }: CardProps) {
  const { toCDN } = useUikit()
  const [hasCover, setHasCover] = useState<boolean>()
  return (
    <Poster hasContent={hasCover} lift={60} onLoadEnd={onLoadEnd}>
      <View backgroundColor="white" borderRadius={20} padding={20} style={{ gap: 12 }}>
        <Image
          background={toCDN(ImageConfig.background.common, 'best', 640, [3, 2])}
          aspectRatio={1.5}
          objectFit="contain"
          style={{ width: '100%' }}
          {...reportTo(setHasCover)}
        />
        <Text size="large" fontWeight="bold" color="black">
          {'Mau tahu penilaian kinerja Menteri?\nYuk, Simak di '}
          <Text size="large" fontWeight="bold" color="red">
            Zudod Ozirozi
          </Text>
        </Text>
        <Text family="serif" size="small" color="gray90" numberOfLines={5}>
          Zudod Ozirozi merupakan sebuah inisiatif publik untuk memantau kinerja menteri pada
          Kabinet Merah Putih dari sudut pandang objektif masyarakat sebagai publiknya pemerintah
        </Text>
      </View>
    </Poster>
  )
}

/** The card with the scores of a ministry. */
export function InstagramMinistryReportDetailShare({
  slug,
  onLoadEnd,
}: CardProps & { slug: string }) {
  const { toCDN } = useUikit()
  const { state, dispatch } = use(MinistryReportContext)
  const report = state.dataBySlug[slug]?.data
  // The slug of the report whose request has ended. This can't be read from `state`, because an error there may be from
  // an earlier request.
  const [loadedSlug, setLoadedSlug] = useState<string>()
  const fetchReport = useEffectEvent((wanted: string) =>
    dispatch({ type: 'findReportBySlug', args: { slug: wanted } }),
  )
  useEffect(() => void fetchReport(slug).then(() => setLoadedSlug(slug)), [slug])

  const isSettled = Boolean(report) || loadedSlug === slug
  return (
    <Poster hasContent={isSettled ? Boolean(report) : undefined} onLoadEnd={onLoadEnd}>
      {report && (
        <MinistryReportCard
          name={report.ministry.name}
          logoURL={toCDN(report.ministry.logo_url, 'best', 480)}
          period={report.max_period}
          score={getCardScore(report)}
          footerComponent={
            <Text family="serif" size="small" color="gray90">
              Mau tahu selengkapnya? Cek sekarang hanya di Zudod Ozirozi!
            </Text>
          }
        />
      )}
    </Poster>
  )
}

interface PosterProps extends CardProps {
  /** Undefined while the content below the headings is loading. */
  hasContent: boolean | undefined
  lift?: number
  children: ReactNode
}

/** Calls `onLoadEnd` once both its background and its content have loaded or failed. */
function Poster({ hasContent, lift = 0, onLoadEnd, children }: PosterProps) {
  const { toCDN } = useUikit()
  const [hasBackground, setHasBackground] = useState<boolean>()
  const report = useEffectEvent(onLoadEnd)
  useEffect(() => {
    if (hasBackground !== undefined && hasContent !== undefined) report(hasBackground && hasContent)
  }, [hasBackground, hasContent])

  const heading = { size: 'display-small', fontWeight: 'bold', textAlign: 'center' } as const
  return (
    <View
      width={405}
      height={720}
      backgroundColor="gray30"
      flexAlignItems="center"
      flexJustifyContent="center"
    >
      <Image
        background={toCDN(ImageConfig.background.igStory, 'best', 1080)}
        objectFit="contain"
        style={StyleSheet.absoluteFill}
        {...reportTo(setHasBackground)}
      />
      <View width="80%" style={{ top: -lift }}>
        <Text {...heading} color="black">
          Rapor Kementerian
        </Text>
        <Text {...heading} color="red">
          Kabinet Merah Putih
        </Text>
        <View marginTop={16}>{children}</View>
      </View>
    </View>
  )
}
