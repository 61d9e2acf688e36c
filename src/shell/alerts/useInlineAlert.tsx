import { Alert } from '@/uikit'
import { useBanner } from './useBanner'

/** A banner for a modal to draw itself: the app's own would lie under the modal's backdrop. */
export function useInlineAlert() {
  const { key, alert, bannerProps } = useBanner()
  return {
    triggerAlert: alert.triggerAlert,
    banner: key === null ? null : <Alert key={key} {...bannerProps} />,
  }
}
