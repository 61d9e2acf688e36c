import { catchError, Observable } from 'rxjs'
import { appState } from '@/platform/appState'
import { ConnectionIndicatorHelper } from '../ConnectionIndicatorHelper'
import {
  outage,
  type ServerDownOperation,
  serverDownOperations,
  type UnauthenticatedOperation,
  unauthenticatedOperations,
} from '../parkedOperations'
import { RouteNavigationService } from '../RouteNavigationService'
import type { Results } from './retryOperation'

/** Screens that the server-down page must not cover. */
const UNDISTURBED_SCREENS = ['ExternalBrowser', 'ServerDown', 'Maintenance']

// The `parkUntil…` functions remove a parked request from its queue when its caller unsubscribes, for example because
// the screen has unmounted.

export function parkUntilConnected(resend: () => Results): Results {
  return new Observable(caller => {
    const id = ConnectionIndicatorHelper.addAutoRetryCallback(() => {
      ConnectionIndicatorHelper.removeAutoRetryCallback(id)
      resend()
        .pipe(
          catchError(failure => {
            if (ConnectionIndicatorHelper.isConnected) throw failure
            return parkUntilConnected(resend)
          }),
        )
        .subscribe(caller)
    })
    return () => ConnectionIndicatorHelper.removeAutoRetryCallback(id)
  })
}

export function parkUntilServerIsUp(resend: () => Results): Results {
  return new Observable(caller => {
    const entry: ServerDownOperation = () => void resend().subscribe(caller)
    serverDownOperations.push(entry)
    const stopWatching = openServerDownPage(() => {
      if (remove(serverDownOperations, entry)) entry()
    })
    return () => {
      stopWatching()
      remove(serverDownOperations, entry)
    }
  })
}

/** Parks a request until a login. If the login page is closed without a login, the caller gets `firstResult`. */
export function parkUntilLogin(
  resend: (accessToken: string) => Results,
  firstResult: Results,
): Results {
  return new Observable(caller => {
    const entry: UnauthenticatedOperation = [
      accessToken => void resend(accessToken).subscribe(caller),
      () => void firstResult.subscribe(caller),
    ]
    unauthenticatedOperations.push(entry)
    return () => remove(unauthenticatedOperations, entry)
  })
}

/**
 * Whether the server-down page can be opened, now or once the navigator is ready. Without that page nothing would send
 * the parked requests again.
 */
export function hasServerDownPage() {
  const { navigationRef } = RouteNavigationService
  return !navigationRef.isReady() || navigationRef.getRootState()?.routeNames.includes('ServerDown')
}

/**
 * Opens the server-down page, but not while the app is in the background or shows one of the `UNDISTURBED_SCREENS`. In
 * that case this calls `onReturn` once the reader is back, because the outage may be over by then. Returns a function
 * that removes the listeners.
 */
function openServerDownPage(onReturn: () => void) {
  const { navigationRef } = RouteNavigationService
  const isAway = () =>
    appState.current() !== 'active' ||
    (navigationRef.isReady() &&
      UNDISTURBED_SCREENS.includes(navigationRef.getCurrentRoute()?.name ?? ''))

  if (!isAway()) {
    void RouteNavigationService.getNavigationRef().then(navigation => {
      if (navigation.getCurrentRoute()?.name !== outage.page) navigation.navigate(outage.page)
    })
    return () => {}
  }
  const check = () => {
    if (!isAway()) onReturn()
  }
  const listeners = [appState.onChange(check), navigationRef.addListener('state', check)]
  return () => listeners.forEach(stop => void stop())
}

function remove<Entry>(queue: Entry[], entry: Entry) {
  const index = queue.indexOf(entry)
  if (index >= 0) queue.splice(index, 1)
  return index >= 0
}
