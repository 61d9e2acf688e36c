import { ScrollView } from 'react-native'
import { LoadingView } from '@/features/feed/LoadingView'
import { NotFoundView } from '@/navigation/NotFoundView'
import { useRouteParams } from '@/navigation/routes'
import { ServerDown } from '@/shell/ServerDown'
import { CardTypes, EventTypes, PageTypes } from '@/tracking/constants'
import { ScrollTracking } from '@/tracking/impressions/ScrollTracking'
import { Track } from '@/tracking/layer'
import { PageViewTracking } from '@/tracking/PageViewTracking'
import { TimeSignalTable, View } from '@/uikit'
import { getBannerContent, TimeSignalBannerView } from '../ramadan/TimeSignalBannerView'
import { getSponsorColors, getTimeSignalContext } from '../ramadan/timeSignalBrand'
import { useRamadhanEvent } from '../ramadan/useRamadhanEvent'
import { RamadhanDownload } from './ramadan/RamadhanDownload'
import { RamadhanShare } from './ramadan/RamadhanShare'

const page = PageTypes.JADWAL_LENGKAP_RAMADHAN

/** The prayer times of the whole month of Ramadan in a city. */
export default function RamadhanDetailPage() {
  const { city } = useRouteParams<'RamadhanDetail'>()
  const event = useRamadhanEvent({ city })
  const { timeSignalBrand: brand, region, allSchedules } = event
  if (event.isPreparing) return <LoadingView />
  if (event.hasBrandFailed) return <ServerDown onRetry={event.retry} />
  if (!brand || !event.isTimeSignalActive) return <NotFoundView />
  if (event.hasCityFailed) return <ServerDown onRetry={event.retry} />

  const context = getTimeSignalContext(brand, region)
  return (
    <Track part={{ page }}>
      <PageViewTracking key={`view-${region.value}`} page={page} context={context} />
      <ScrollTracking
        key={region.value}
        id={`widget-time-signal-${region.value}`}
        scrollType={EventTypes.SCROLL_VIEW_TIME_SIGNAL}
        card={CardTypes.TIME_SIGNAL}
        context={context}
        triggerTrackScrollOnMount
      />
      <ScrollView showsVerticalScrollIndicator={false}>
        <TimeSignalBannerView
          trackingContext={context}
          {...getBannerContent(brand, event)}
          hideLoadMoreButton
        />
        <View flexAlignItems="center" marginTop={40} marginBottom={24}>
          <RamadhanDownload
            timeSignal={brand}
            city={region}
            hijriahYear={String(event.hijriahYear)}
            trackingContext={context}
          />
          <RamadhanShare
            timeSignalBrand={brand}
            region={region}
            currentPrayerSchedule={event.currentPrayerSchedule}
            trackingContext={context}
          />
        </View>
        {event.error && allSchedules.length === 0 ? (
          <View paddingBottom={32}>
            <ServerDown onRetry={event.retry} />
          </View>
        ) : (
          <TimeSignalTable
            schedules={allSchedules}
            colorConfiguration={getSponsorColors(brand)}
            loading={event.isLoading}
            now={event.now}
            footer="Sumber: Bimas Islam Kementerian Agama RI"
          />
        )}
      </ScrollView>
    </Track>
  )
}
