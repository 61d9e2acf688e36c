import { Alert } from '@/uikit'
import { useBanner } from './useBanner'

/** A banner that a modal renders itself. The app's own banner would be hidden behind the modal's backdrop. */
export function useInlineAlert() {
  const { key, alert, bannerProps } = useBanner()
  return {
    triggerAlert: alert.triggerAlert,
    banner: key === null ? null : <Alert key={key} {...bannerProps} />,
  }
}
