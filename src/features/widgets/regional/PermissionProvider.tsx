import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react'
import { appState } from '@/platform/appState'
import { device } from '@/platform/device'
import { links } from '@/platform/links'
import { location } from '@/platform/location'
import { type PermissionStatus, permissions } from '@/platform/permissions'

interface Permission {
  locationStatus: PermissionStatus
  /** The last known position. It stays after the permission is withdrawn, so check `locationStatus` first. */
  locationDetail: { latitude: string; longitude: string; province: string }
  gettingLocation: boolean
  checkLocationStatus: () => void
  /** Requests the permission, or opens the phone's settings if the system no longer shows its permission dialog. */
  requestLocation: () => void
}

const unknownPosition = { latitude: '', longitude: '', province: '' }

export const PermissionContext = createContext<Permission>({
  locationStatus: 'denied',
  locationDetail: unknownPosition,
  gettingLocation: false,
  checkLocationStatus() {},
  requestLocation() {},
})

/**
 * The reader's position and the permission for it. Both are requested when a page needs them, not at the app's start.
 */
export function usePermission() {
  const permission = use(PermissionContext)
  const check = useEffectEvent(permission.checkLocationStatus)
  useEffect(() => check(), [])
  return permission
}

/** Not used by the app itself. */
export const PermissionConsumer = ({ children }: { children: (value: Permission) => ReactNode }) =>
  children(usePermission())

export function PermissionProvider({ children }: { children?: ReactNode }) {
  const [locationStatus, setStatus] = useState<PermissionStatus>('denied')
  const [locationDetail, setDetail] = useState(unknownPosition)
  const [gettingLocation, setGetting] = useState(false)

  const updatePosition = async (status: PermissionStatus, mayAskToSwitchOn: boolean) => {
    setStatus(status)
    if (status !== 'granted') return
    setGetting(true)
    const maximumAge = device.systemName === 'ios' ? 10_000 : undefined
    const options = { timeout: 15_000, maximumAge, mayAskToSwitchOn }
    const { latitude, longitude } = await location.current(options)
    setDetail({ latitude: String(latitude), longitude: String(longitude), province: '' })
  }
  /** Stores the status and fetches the position. If that fails, the previous position stays. */
  const applyStatus = (pendingStatus: Promise<PermissionStatus>, mayAskToSwitchOn = true) => {
    const finish = () => setGetting(false)
    pendingStatus.then(status => updatePosition(status, mayAskToSwitchOn)).then(finish, finish)
  }
  const check = (mayAskToSwitchOn: boolean) => {
    setGetting(true)
    applyStatus(permissions.check('location'), mayAskToSwitchOn)
  }
  const checkLocationStatus = () => check(true)
  const requestLocation = () => {
    if (locationStatus === 'denied') applyStatus(permissions.request('location'))
    if (locationStatus === 'blocked') links.openSettings().catch(() => {})
  }

  // The app also regains the focus when the reader closes the dialog that asks to enable the location. This check must
  // not open that dialog, or it would reappear after each "no".
  const checkOnFocus = useEffectEvent(() => check(false))
  useEffect(() => {
    if (locationStatus === 'granted') return appState.onFocus(() => checkOnFocus())
  }, [locationStatus])

  const state = { locationStatus, locationDetail, gettingLocation }
  return (
    <PermissionContext value={{ ...state, checkLocationStatus, requestLocation }}>
      {children}
    </PermissionContext>
  )
}
