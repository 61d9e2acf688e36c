import { type ComponentType, createContext, type ReactNode, use } from 'react'
import { device } from '@/platform/device'
import { isIosHasNotch } from '@/shell/sharedUtils/isIosHasNotch'
import { Alert, View } from '@/uikit2'
import { type Alert as AlertValue, emptyAlert, useBanner } from './useBanner'
import { withAlertOf } from './withAlertOf'

export const AlertContext = createContext(emptyAlert)

export const useAlert = () => use(AlertContext)

export const withAlert = <Props extends { alert: AlertValue }>(Component: ComponentType<Props>) =>
  withAlertOf(AlertContext, Component)

/** Renders the `Alert` of `uikit2` on top of everything else. */
export function AlertBannerProvider({ children }: { children?: ReactNode }) {
  const { key, alert, bannerProps } = useBanner({ position: 'sticky' })
  const top = isIosHasNotch(device.modelId) ? 134 : 100
  return (
    <AlertContext value={alert}>
      {children}
      {key !== null && (
        <View position="absolute" left={0} top={top} width="100%" zIndex={999}>
          <Alert key={key} animation="slideInUp" {...bannerProps} />
        </View>
      )}
    </AlertContext>
  )
}
