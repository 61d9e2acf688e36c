import { Header } from '@/core/data/store'
import { settings } from '@/settings'
import type { EventRecord } from './trackerRecords'

const BATCH_SIZE = 25
const INTERVAL_MS = 10000
/** Browsers reject a `keepalive` request if it and those in flight together exceed 64 KiB. */
const KEEPALIVE_LIMIT = 60000

/** Collects event records and sends at most one batch every ten seconds, or everything on a flush. */
export class BatchTracker {
  private trackedEvents: { data: EventRecord }[] = []
  /** Set when an event is queued, until `tick` has emptied the queue. */
  private timer?: ReturnType<typeof setTimeout>
  private inFlightLength = 0

  track = (data: EventRecord) => {
    this.trackedEvents.push({ data })
    this.timer ??= setTimeout(this.tick, INTERVAL_MS)
  }

  /** Called when the app loses focus or goes to the background, because the system may then close it. */
  flushBatchTrack = () => {
    while (this.trackedEvents.length > 0) {
      this.batchTrack(this.trackedEvents.splice(0, BATCH_SIZE))
    }
  }

  private tick = () => {
    this.batchTrack(this.trackedEvents.splice(0, BATCH_SIZE))
    this.timer = this.trackedEvents.length > 0 ? setTimeout(this.tick, INTERVAL_MS) : undefined
  }

  private batchTrack(batch: { data: EventRecord }[]) {
    if (batch.length === 0) return
    const body = JSON.stringify(batch)
    this.inFlightLength += body.length
    fetch(`${settings.PUBLIC_LORVANTA_TRACKER}/v3/track`, {
      method: 'POST',
      headers: { 'Content-Type': Header.ContentType.JSON },
      body,
      keepalive: this.inFlightLength < KEEPALIVE_LIMIT,
    })
      .catch(() => {})
      .then(() => {
        this.inFlightLength -= body.length
      })
  }
}

export const { track, flushBatchTrack } = new BatchTracker()
