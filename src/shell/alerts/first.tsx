import { type ComponentType, createContext, type ReactNode, use } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { device } from '@/platform/device'
import { isIosHasNotch } from '@/shell/sharedUtils/isIosHasNotch'
import { Alert } from '@/uikit'
import { type Alert as AlertValue, emptyAlert, useBanner } from './useBanner'
import { withAlertOf } from './withAlertOf'

export const AlertContext = createContext(emptyAlert)

export const useAlert = () => use(AlertContext)

export const withAlert = <Props extends { alert: AlertValue }>(Component: ComponentType<Props>) =>
  withAlertOf(AlertContext, Component)

/** Renders the `Alert` of `uikit` below the header. */
export function AlertProvider({ children }: { children?: ReactNode }) {
  const { key, alert, bannerProps } = useBanner()
  const top = useHeaderHeight()
  // A fixed banner without `onClick` must not block touches on the content below it.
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

/** Space below the header for a fixed banner. Without it, the banner would cover the top of the page. */
export const BannerSpacer = () =>
  useAlert().position === 'fixed' && <View style={{ height: BANNER_HEIGHT }} />

const BANNER_HEIGHT = 52

/** The header's height together with the status bar above it, in points. */
function useHeaderHeight() {
  const { top } = useSafeAreaInsets()
  return 54 + top + (isIosHasNotch(device.modelId) ? 34 : 0)
}
