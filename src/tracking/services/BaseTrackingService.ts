import type { UserIdentity } from '../trackerRecords'

/** A complete event, with its paths and its timestamp. */
export interface StampedEvent {
  name: string
  page?: string | null
  card?: string | null
  context?: Record<string, unknown> | null
  user_id?: string | null
  articleId?: string | null
  currentPath?: string
  prevPath?: string
  query?: string
  /** In microseconds. */
  timestamp: number
}

/**
 * The base class of the tracking services. A service gets the events in `allowedEvents`, and overrides
 * the methods that it needs.
 */
export class BaseTrackingService {
  private readonly allowedEvents: readonly string[]

  constructor({ allowedEvents = [] }: { allowedEvents?: readonly string[] } = {}) {
    this.allowedEvents = allowedEvents
  }

  init() {}

  async track(_event: StampedEvent): Promise<void> {}

  shouldTrack(event: StampedEvent) {
    return this.allowedEvents.includes(event.name)
  }

  onIdentityChange(_identity: UserIdentity) {}
}
