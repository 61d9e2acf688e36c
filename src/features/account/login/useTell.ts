import { useAlert } from '@/shell/alerts/first'

/** The account's pages report in banners that close by themselves. */
export function useTell() {
  const { triggerAlert } = useAlert()
  return {
    success: (message: string) => triggerAlert({ message, variant: 'success', position: 'sticky' }),
    failure: (message: string) => triggerAlert({ message, variant: 'danger', position: 'sticky' }),
  }
}
