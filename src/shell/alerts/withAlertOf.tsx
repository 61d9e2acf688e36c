import { type ComponentType, type Context, use } from 'react'
import { hoistStatics } from '@/uikit'
import type { Alert } from './useBanner'

/** Passes the value of `AlertContext` to the component as `alert`. `uikit` and `uikit2` have a context each. */
export function withAlertOf<Props extends { alert: Alert }>(
  AlertContext: Context<Alert>,
  Component: ComponentType<Props>,
) {
  function WithAlert(props: Omit<Props, 'alert'>) {
    return <Component {...(props as Props)} alert={use(AlertContext)} />
  }
  return hoistStatics(WithAlert, Component)
}
