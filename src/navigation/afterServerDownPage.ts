import { serverDownOperations } from '@/core/data/parkedOperations'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'

const PAGES = ['ServerDown', 'Maintenance']

/**
 * Calls `open` once the server-down page has closed. While requests are parked, that page cancels each navigation that
 * would close it (`beforeRemove`), so opening a tab would have no effect.
 */
export function afterServerDownPage(open: () => void) {
  const { navigationRef } = RouteNavigationService
  const isBlocked = () =>
    serverDownOperations.length > 0 &&
    navigationRef.isReady() &&
    navigationRef.getRootState()?.routes.some(({ name }) => PAGES.includes(name))

  if (!isBlocked()) return open()
  const stop = navigationRef.addListener('state', () => {
    if (isBlocked()) return
    stop()
    open()
  })
}
