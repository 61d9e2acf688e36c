import type { UserIdentity } from '../trackerRecords'

/** An event as it leaves the app: with its paths and its moment. */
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
  /** Microseconds. */
  timestamp: number
}

/** Receives the events that it allows. A service overrides what it has a use for. */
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
