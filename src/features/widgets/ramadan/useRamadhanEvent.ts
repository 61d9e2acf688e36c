import { useEffect, useState } from 'react'
import { FeatureFlagConstant, useFeature } from '@/shell/flags'
import { useAppState } from '@/shell/useAppState'
import { DEFAULT_CITY, jakartaDefaultValue, type TimeSignalRegion } from '@/uikit'
import { useFindAllProvincesWithCapitalQuery } from '../operations/FindAllProvincesWithCapitalQuery'
import { useFindPrayScheduleByLocationQuery } from '../operations/FindPrayScheduleByLocationQuery'
import { getHijriahYearFromCurrentYear } from './getHijriahYearFromCurrentYear'
import { getCurrentPrayerSchedule, mapPrayScheduleToTimeSignalSchedule } from './prayerSchedules'
import { fetchTimeSignal, isTimeSignalBrandActive, type TimeSignalBrand } from './timeSignalBrand'

const context = { persistedQuery: true, cacheTtl: 60 }

/** The sponsor and the prayer times in Ramadan. The times are those of `city` until the reader chooses another city. */
export function useRamadhanEvent({ city = DEFAULT_CITY }: { city?: string } = {}) {
  const isEnabled = useFeature().isActive(FeatureFlagConstant.TIME_SIGNAL)
  const { brand, ...sponsor } = useTimeSignalBrand(isEnabled)
  const cities = useCities(isEnabled)
  const [picked, setPicked] = useState<{ city: string; region: TimeSignalRegion | null }>()
  const region =
    (picked?.city === city ? picked.region : null) ??
    cities.regions.find(({ value }) => value === city) ??
    jakartaDefaultValue
  const { schedules, loading, ...month } = useGetRamadhanSchedules({
    location: region.value,
    skip: !isEnabled,
  })
  const isPreparing = cities.loading || (isEnabled && brand === undefined)
  return {
    ...month,
    ...sponsor,
    timeSignalBrand: brand ?? null,
    isTimeSignalActive: Boolean(isEnabled && brand && isTimeSignalBrandActive(brand)),
    region,
    setRegion: (option: TimeSignalRegion | null) => setPicked({ city, region: option }),
    allSchedules: schedules,
    ramadhanLocations: cities.regions,
    /** Whether the sponsor or the list of cities is still loading. */
    isPreparing,
    /** Whether `region` is Jakarta instead of `city`, because the list of cities failed to load. */
    hasCityFailed: Boolean(cities.error) && region === jakartaDefaultValue && city !== DEFAULT_CITY,
    isLoading: loading || isPreparing,
    /** Refetches everything that has failed. */
    retry() {
      if (sponsor.hasBrandFailed) sponsor.reloadBrand()
      if (cities.error) cities.refetch().catch(() => {})
      if (month.error) month.refetch().catch(() => {})
    },
  }
}

export type RamadhanEvent = ReturnType<typeof useRamadhanEvent>

interface ScheduleOptions {
  location: string
  isProvince?: boolean
  skip?: boolean
}

export function useGetRamadhanSchedules({ location, isProvince = false, skip }: ScheduleOptions) {
  const [hijriahYear] = useState(getHijriahYearFromCurrentYear)
  // The app may stay in memory overnight, so the date is updated when it becomes active.
  const [now, setNow] = useState(() => new Date())
  useAppState({ onAppActive: () => setNow(new Date()) })
  const { data, loading, error, refetch } = useFindPrayScheduleByLocationQuery({
    variables: { location, isProvince },
    context,
    skip,
    notifyOnNetworkStatusChange: true,
  })
  const month = data?.FindPrayScheduleByLocation
  const schedules = mapPrayScheduleToTimeSignalSchedule(month?.edges ?? [], hijriahYear)
  const currentPrayerSchedule = getCurrentPrayerSchedule(schedules, now)
  const ramadhanInfo = month?.pageInfo
  return {
    now,
    currentPrayerSchedule,
    schedules,
    error,
    loading,
    refetch,
    hijriahYear,
    ramadhanInfo,
  }
}

/** `brand` is undefined until the request has ended. */
function useTimeSignalBrand(isEnabled: boolean) {
  const [brand, setBrand] = useState<TimeSignalBrand | null>()
  const [hasBrandFailed, setHasFailed] = useState(false)
  const shouldFetch = isEnabled && brand === undefined
  useEffect(() => {
    if (shouldFetch) fetchTimeSignal(() => setHasFailed(true)).then(setBrand)
  }, [shouldFetch])
  const reloadBrand = () => {
    setHasFailed(false)
    setBrand(undefined)
  }
  return { brand, hasBrandFailed, reloadBrand }
}

function useCities(isEnabled: boolean) {
  const { data, loading, error, refetch } = useFindAllProvincesWithCapitalQuery({
    context,
    skip: !isEnabled,
    notifyOnNetworkStatusChange: true,
  })
  const regions = (data?.FindAllProvincesWithCapital ?? []).flatMap(
    ({ capital, displayName }): TimeSignalRegion[] => {
      if (!capital?.name) return []
      const regionNames = { city: capital.name, province: displayName ?? '' }
      return [
        { value: capital.name, label: capital.displayName ?? capital.name, data: regionNames },
      ]
    },
  )
  return { regions, loading, error, refetch }
}
