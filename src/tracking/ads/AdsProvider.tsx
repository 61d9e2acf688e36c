import { createContext, type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import type { ScheduleType } from '@/core/data/schemaTypes'
import { appState } from '@/platform/appState'
import { useFindAllAdUnitsByPlatformQuery } from './FindAllAdUnitsByPlatformQuery'

export interface AdUnitSchedule {
  id: string
  name?: string | null
  /** The id doesn't include the prefix `PREFIX_AD_UNIT_ID`. */
  adUnitID?: string | null
  position?: number | string | null
  startAt?: string | null
  endAt?: string | null
  scheduleType?: ScheduleType | null
}

export const AdsContext = createContext<{
  adsConfiguration: AdUnitSchedule[]
  isScheduled: boolean
}>({
  adsConfiguration: [],
  isScheduled: false,
})

/**
 * Provides the server's schedule of ad slots. It is refetched when the reader goes to another
 * screen or returns to the app.
 */
export function AdsProvider({
  routeState,
  isScheduled,
  children,
}: {
  /** The keys of the routes in the navigator. */
  routeState?: (string | undefined)[]
  /** If false, the schedule is ignored, and all slots show ads. */
  isScheduled: boolean
  children?: ReactNode
}) {
  const { data, refetch } = useFindAllAdUnitsByPlatformQuery({ fetchPolicy: 'network-only' })
  const refresh = useEffectEvent(() => {
    refetch().catch(() => {})
  })

  const keys = routeState?.join(',') ?? ''
  const lastKeys = useRef('')
  useEffect(() => {
    if (keys === lastKeys.current) return
    lastKeys.current = keys
    refresh()
  }, [keys])

  useEffect(() => {
    let previous = appState.current()
    return appState.onChange(next => {
      if (previous !== 'active' && next === 'active') refresh()
      previous = next
    })
  }, [])

  const adsConfiguration = (data?.FindAllAdUnitsByPlatform ?? []).map(
    ({ id, name, externalID, position, startsAt, endsAt, scheduleType }) => ({
      ...{ id, name, position, scheduleType },
      adUnitID: externalID,
      startAt: startsAt,
      endAt: endsAt,
    }),
  )
  return <AdsContext value={{ adsConfiguration, isScheduled }}>{children}</AdsContext>
}
