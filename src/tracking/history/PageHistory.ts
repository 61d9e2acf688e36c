import { crashlytics } from '@/platform/crashlytics'
import { blankTokens } from '../blankTokens'
import { EventTypes, PageTypes } from '../constants'
import type { TrackingPart } from '../layer'
import type { TrackingManager } from '../services/TrackingManager'
import { getTimestamp } from '../timestamps'
import type { NavigationSnapshot, RouteEntry, RouteHistory } from './RouteHistory'

const CHECK_MS = 100
const CHECKS = 21
const STAY_MS = 1500

/** Stands for the home below a link's page, for the events of a page without a view of its own. */
const unseenHome: TrackingPart = { page: PageTypes.HOME }

interface Listeners {
  onRoutes: (routes: RouteEntry[]) => void
  /** A page view whose page the reader stayed on. */
  onStay: (pageView: TrackingPart) => void
}

/**
 * Pairs every page view with the route at its place, and every other event with its page view, so
 * that all of them carry their paths.
 */
export class PageHistory {
  /** A screen that has sent no page view keeps its place empty, or all later paths would slip. */
  private pageViews: (TrackingPart | undefined)[] = []
  private arrived: TrackingPart[] = []
  private handledCount = 0
  private changes: (() => void)[] = []
  private stayTimer?: ReturnType<typeof setTimeout>
  private readonly waiting = new Set<ReturnType<typeof setTimeout>>()

  constructor(
    private readonly manager: TrackingManager,
    private readonly routeHistory: RouteHistory,
    private readonly listeners: Listeners,
  ) {}

  setTrackEventHistory = (pageView: TrackingPart) => {
    this.change(() => this.arrived.push(pageView))
  }

  setRouteHistory = (state: NavigationSnapshot, path?: string) => {
    this.change(() => {
      this.routeHistory.record(state, path)
      this.listeners.onRoutes(this.routeHistory.routes)
    })
  }

  /** Sends an event with the paths of its page view, for which it waits a little. */
  dispatchTrackEvent = (event: TrackingPart) => {
    // The event may be the very tap that leaves its screen, whose page view goes with it.
    const screen = this.findScreen(event)
    const own = this.pageViews[screen]
    const at =
      own && (!event.page || isLikelyPage(own, event))
        ? screen
        : this.findLast(pageView => isSamePage(pageView, event))
    if (at >= 0) this.sendEvent(event, at)
    else this.lookAgain(event, CHECKS)
  }

  stop() {
    for (const timer of this.waiting) clearTimeout(timer)
    clearTimeout(this.stayTimer)
  }

  /** A new screen sends its page view before the navigator tells its route; both count together. */
  private change(apply: () => void) {
    this.changes.push(apply)
    if (this.changes.length > 1) return
    queueMicrotask(() => {
      for (const change of this.changes.splice(0)) change()
      this.placeArrived()
      this.settle()
    })
  }

  private placeArrived() {
    const { pageViews } = this
    while (pageViews.length < this.routeHistory.routes.length) pageViews.push(undefined)
    const arrived = this.arrived.splice(0).filter(pageView => !this.placeIfCovered(pageView))
    if (arrived.length === 0) return
    const shown = this.routeHistory.routes.length - 1
    if (shown >= 0 && !pageViews[shown]) {
      pageViews.length = shown
      this.handledCount = shown
    }
    pageViews.push(...arrived)
  }

  /** A page that is drawn late may be covered by then. Its view isn't that of the page above it. */
  private placeIfCovered(pageView: TrackingPart) {
    const { routes } = this.routeHistory
    const at = routes.findLastIndex(({ key }) => key !== undefined && key === pageView.routeKey)
    if (at < 0 || at === routes.length - 1) return false
    if (!this.pageViews[at]) {
      this.pageViews[at] = pageView
      this.send(pageView, this.placeOf(at))
    }
    return true
  }

  private settle() {
    const { pageViews } = this
    if (pageViews.length !== this.handledCount) {
      this.handledCount = pageViews.length
      this.sendPageView(pageViews.length - 1)
    }
    const { length } = this.routeHistory.routes
    if (pageViews.length <= length) return
    this.pageViews = trim(pageViews, length)
    this.settle()
  }

  private sendPageView(at: number) {
    const pageView = this.pageViews[at]
    const route = this.routeHistory.routes[at]
    if (!pageView || !route) return
    const { path } = route
    const details = { path, page: pageView.page, params: queryOf(route) }
    crashlytics.setAttributes({ currentPath: blankTokens(path) })
    crashlytics.log(blankTokens(`${EventTypes.PAGE_VIEW}: ${JSON.stringify(details)}`))
    clearTimeout(this.stayTimer)
    this.stayTimer = setTimeout(() => this.listeners.onStay(pageView), STAY_MS)
    this.send(pageView, this.placeOf(at))
  }

  private lookAgain(event: TrackingPart, checksLeft: number) {
    this.later(CHECK_MS, () => {
      const at = this.findLast(pageView => isLikelyPage(pageView, event))
      if (at >= 0) return this.sendEvent(event, at)
      if (checksLeft > 1) return this.lookAgain(event, checksLeft - 1)
      this.sendUnmatched(event)
    })
  }

  /** An event without a fitting page view is still worth more than none. */
  private sendUnmatched(event: TrackingPart) {
    const screen = this.findScreen(event)
    const at = screen >= 0 ? screen : this.findLast(() => true)
    if (event.page && __DEV__) {
      const { name, page, articleId, context } = event
      const told = JSON.stringify({ page, articleId, source: context?.source })
      console.warn(`No page view fits the event "${name}" of ${told}`)
    }
    this.sendEvent(event, at >= 0 ? at : this.routeHistory.routes.length - 1)
  }

  private findScreen({ routeKey }: TrackingPart) {
    if (!routeKey) return -1
    return this.routeHistory.routes.findLastIndex(({ key }) => key === routeKey)
  }

  private findLast(fits: (pageView: TrackingPart) => boolean) {
    return this.pageViews.findLastIndex((_, at) => {
      const pageView = this.pageViewAt(at)
      return pageView && fits(pageView)
    })
  }

  private pageViewAt(at: number) {
    const isCoveredFirst = at === 0 && this.pageViews.length > 1
    return this.pageViews[at] ?? (isCoveredFirst ? unseenHome : undefined)
  }

  /** The place counts as it is now: the event may be the very tap that leaves the page. */
  private sendEvent(event: TrackingPart, at: number) {
    const place = this.placeOf(at)
    const page = event.page || this.pageViewAt(at)?.page
    this.later(0, () => {
      if (event.name) {
        const text = `${event.name}: ${JSON.stringify(event.context ?? {})}`
        crashlytics.setAttributes({ lastEvent: blankTokens(text) })
      }
      this.send({ ...event, page }, place)
    })
  }

  private placeOf(at: number) {
    const { routes, previousPaths } = this.routeHistory
    return {
      currentPath: routes[at]?.path || undefined,
      prevPath: previousPaths[at] || routes[at - 1]?.path || undefined,
      query: queryOf(routes[at]),
    }
  }

  private send(event: TrackingPart, place: ReturnType<PageHistory['placeOf']>) {
    const { name, page, card, context, user_id, articleId } = event
    const timestamp = getTimestamp()
    this.manager.track({
      ...{ name: name || EventTypes.PAGE_VIEW, page, card, context, user_id, articleId },
      ...place,
      timestamp,
    })
  }

  private later(delay: number, callback: () => void) {
    const timer = setTimeout(() => {
      this.waiting.delete(timer)
      callback()
    }, delay)
    this.waiting.add(timer)
  }
}

/** Tabs and sections of one page send page views for one route: the newest stands for it. */
function trim(pageViews: (TrackingPart | undefined)[], length: number) {
  const [former, newest] = pageViews.slice(-2)
  const kept = pageViews.slice(0, length)
  const isSection = newest?.parent_page && newest.parent_page === former?.parent_page
  return isSection && length > 0 ? [...kept.slice(0, -1), newest] : kept
}

const same = (one: unknown, other: unknown) => (one ?? null) === (other ?? null)

function isSamePage(pageView: TrackingPart, event: TrackingPart) {
  return (
    same(pageView.user_id, event.user_id) &&
    same(pageView.parent_page, event.parent_page) &&
    same(pageView.page, event.page) &&
    same(pageView.articleId, event.articleId) &&
    same(pageView.context?.source, event.context?.source) &&
    same(pageView.context?.tab, event.context?.tab)
  )
}

function isLikelyPage(pageView: TrackingPart, event: TrackingPart) {
  const sources = [pageView.context?.source, event.context?.source]
  // What stands around the tabs of a screen sends its events whichever of them is shown.
  const isAround = Boolean(event.page) && pageView.parent_page === event.page
  return (
    (same(pageView.page, event.page) || isAround) &&
    same(pageView.articleId, event.articleId) &&
    (sources.some(source => !source) || sources[0] === sources[1])
  )
}

function queryOf(route?: RouteEntry) {
  const query = route?.params?.query
  return typeof query === 'string' && query ? query : undefined
}
