import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { location } from '@/platform/location'
import { type PermissionAnswer, permissions } from '@/platform/permissions'

interface Permission {
  locationStatus: PermissionAnswer
  /** The last position that was read. It outlives the permission, so look at the status first. */
  locationDetail: { latitude: string; longitude: string; province: string }
  gettingLocation: boolean
  checkLocationStatus: () => void
  /** Asks the reader, or leads to the phone's settings where the system won't ask again. */
  requestLocation: () => void
}

const nowhere = { latitude: '', longitude: '', province: '' }

export const PermissionContext = createContext<Permission>({
  locationStatus: 'denied',
  locationDetail: nowhere,
  gettingLocation: false,
  checkLocationStatus() {},
  requestLocation() {},
})

/** Where the reader is. The phone is asked when a page needs to know, not at the app's start. */
export function usePermission() {
  const permission = use(PermissionContext)
  const check = useEffectEvent(permission.checkLocationStatus)
  useEffect(() => check(), [])
  return permission
}

/** The app itself doesn't use it. */
export const PermissionConsumer = ({ children }: { children: (value: Permission) => ReactNode }) =>
  children(usePermission())

export function PermissionProvider({ children }: { children?: ReactNode }) {
  const [locationStatus, setStatus] = useState<PermissionAnswer>('denied')
  const [locationDetail, setDetail] = useState(nowhere)
  const [gettingLocation, setGetting] = useState(false)

  const locate = async (status: PermissionAnswer, maySwitchOn: boolean) => {
    setStatus(status)
    if (status !== 'granted') return
    setGetting(true)
    const maximumAge = device.systemName === 'ios' ? 10_000 : undefined
    const options = { timeout: 15_000, maximumAge, maySwitchOn }
    const { latitude, longitude } = await location.current(options)
    setDetail({ latitude: String(latitude), longitude: String(longitude), province: '' })
  }
  /** A failure leaves what was known before. */
  const follow = (answer: Promise<PermissionAnswer>, maySwitchOn = true) => {
    const finish = () => setGetting(false)
    answer.then(status => locate(status, maySwitchOn)).then(finish, finish)
  }
  const check = (maySwitchOn: boolean) => {
    setGetting(true)
    follow(permissions.check('location'), maySwitchOn)
  }
  const checkLocationStatus = () => check(true)
  const requestLocation = () => {
    if (locationStatus === 'denied') follow(permissions.request('location'))
    if (locationStatus === 'blocked') links.openSettings().catch(() => {})
  }

  // The focus also returns from the question whether to switch the location on, which would then
  // come up again for as long as the reader says no.
  const checkAgain = useEffectEvent(() => check(false))
  useEffect(() => {
    if (locationStatus === 'granted') return appState.onFocus(() => checkAgain())
  }, [locationStatus])

  const state = { locationStatus, locationDetail, gettingLocation }
  return (
    <PermissionContext value={{ ...state, checkLocationStatus, requestLocation }}>
      {children}
    </PermissionContext>
  )
}
