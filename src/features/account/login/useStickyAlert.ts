import { useAlert } from '@/shell/alerts/first'

/** Shows successes and failures of the account's pages in banners that close after some seconds. */
export function useStickyAlert() {
  const { triggerAlert } = useAlert()
  return {
    success: (message: string) => triggerAlert({ message, variant: 'success', position: 'sticky' }),
    failure: (message: string) => triggerAlert({ message, variant: 'danger', position: 'sticky' }),
  }
}
