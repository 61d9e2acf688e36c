import { serverDownOperations } from '@/core/data/parkedOperations'
import { RouteNavigationService } from '@/core/data/RouteNavigationService'

const PAGES = ['ServerDown', 'Maintenance']

/** While requests wait on that page it refuses to be closed, and a way to a tab would be lost. */
export function afterServerDownPage(open: () => void) {
  const { navigationRef } = RouteNavigationService
  const isHeld = () =>
    serverDownOperations.length > 0 &&
    navigationRef.isReady() &&
    navigationRef.getRootState()?.routes.some(({ name }) => PAGES.includes(name))

  if (!isHeld()) return open()
  const stop = navigationRef.addListener('state', () => {
    if (isHeld()) return
    stop()
    open()
  })
}
