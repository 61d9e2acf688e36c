/*
 * Hands events on to the shared `trackerInstance` and returns its promise, so that
 * `TrackingManager` can catch a rejection.
 */
import { trackerInstance } from '../trackerInstance'
import { BaseTrackingService, type StampedEvent } from './BaseTrackingService'

/** The site's own tracking service gets all events. */
export class InternalTrackingService extends BaseTrackingService {
  /**
   * Without this override, the empty default of `allowedEvents` would refuse every event.
   */
  override shouldTrack() {
    return true
  }

  override track(event: StampedEvent) {
    return trackerInstance.track(
      event.name,
      event.page,
      event.card,
      event.context ?? undefined,
      event.user_id,
      event.currentPath,
      event.prevPath,
      event.query,
      event.articleId,
      event.timestamp,
    )
  }
}
