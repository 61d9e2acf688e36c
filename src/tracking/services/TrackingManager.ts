/*
 * Distributes events and identity changes to the services it was constructed with, in their order.
 * An event is first copied by `withoutTokens`, and services see only that copy, even in
 * `shouldTrack`.
 */
import { blankTokens } from '../blankTokens'
import type { UserIdentity } from '../trackerRecords'
import type { BaseTrackingService, StampedEvent } from './BaseTrackingService'

/** Passes each event to all services that track it. If one of them fails, the others still get the event. */
export class TrackingManager {
  constructor(private readonly services: BaseTrackingService[]) {}

  init() {
    for (const service of this.services) service.init()
  }

  track(event: StampedEvent) {
    const safe = withoutTokens(event)
    for (const service of this.services) {
      // Nothing waits for the promise, so its rejection has to be handled here or it would be
      // reported as unhandled.
      if (service.shouldTrack(safe)) service.track(safe).catch(() => {})
    }
  }

  onIdentityChange(identity: UserIdentity) {
    for (const service of this.services) service.onIdentityChange(identity)
  }
}

function withoutTokens(event: StampedEvent): StampedEvent {
  // Values that aren't strings, such as numbers or a missing path, stay as they are.
  const blank = <Value>(value: Value) => (typeof value === 'string' ? blankTokens(value) : value)
  return {
    ...event,
    currentPath: blank(event.currentPath),
    prevPath: blank(event.prevPath),
    query: blank(event.query),
    context:
      event.context &&
      Object.fromEntries(
        Object.entries(event.context).map(([name, value]) => [name, blank(value)]),
      ),
  }
}
