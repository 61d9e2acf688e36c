import { type ComponentType, createContext, type ReactNode, use } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { device } from '@/platform/device'
import { isIosHasNotch } from '@/shell/sharedUtils/isIosHasNotch'
import { Alert } from '@/uikit'
import { type Alert as AlertValue, quietAlert, useBanner } from './useBanner'
import { withAlertOf } from './withAlertOf'

export const AlertContext = createContext(quietAlert)

export const useAlert = () => use(AlertContext)

export const withAlert = <Props extends { alert: AlertValue }>(Component: ComponentType<Props>) =>
  withAlertOf(AlertContext, Component)

/** Shows the banner of the first kit generation under the header. */
export function AlertProvider({ children }: { children?: ReactNode }) {
  const { key, alert, bannerProps } = useBanner()
  const top = useHeaderHeight()
  // One that stays and can't be pressed would block what it covers.
  const pointerEvents = alert.position === 'fixed' && !alert.onClick ? 'none' : 'box-none'
  return (
    <AlertContext value={alert}>
      {children}
      {key !== null && (
        <View style={{ position: 'absolute', top, left: 0, width: '100%', pointerEvents }}>
          <Alert key={key} onClick={alert.onClick} {...bannerProps} />
        </View>
      )}
    </AlertContext>
  )
}

/** Below the header of a page whose first line must stay in sight while a banner stays. */
export const RoomForBanner = () =>
  useAlert().position === 'fixed' && <View style={{ height: BANNER_HEIGHT }} />

const BANNER_HEIGHT = 52

/** The headers of both interfaces begin under the phone's status bar. */
function useHeaderHeight() {
  const { top } = useSafeAreaInsets()
  return 54 + top + (isIosHasNotch(device.modelId) ? 34 : 0)
}
