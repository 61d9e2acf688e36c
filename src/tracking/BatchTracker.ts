import { Header } from '@/core/data/store'
import { settings } from '@/settings'
import type { EventRecord } from './trackerRecords'

const BATCH_SIZE = 25
const INTERVAL_MS = 10000
/** A browser finishes no more than this for a page that is being closed; anything beyond it fails at once. */
const LAST_WORDS = 60000

/** Collects event records and sends at most one batch every ten seconds, or everything on a flush. */
export class BatchTracker {
  private trackedEvents: { data: EventRecord }[] = []
  /** Runs only while events wait. */
  private timer?: ReturnType<typeof setTimeout>
  private unfinished = 0

  track = (data: EventRecord) => {
    this.trackedEvents.push({ data })
    this.timer ??= setTimeout(this.tick, INTERVAL_MS)
  }

  /** For an app that leaves the screen and may not come back. */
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
    this.unfinished += body.length
    fetch(`${settings.PUBLIC_LORVANTA_TRACKER}/v3/track`, {
      method: 'POST',
      headers: { 'Content-Type': Header.ContentType.JSON },
      body,
      keepalive: this.unfinished < LAST_WORDS,
    })
      .catch(() => {})
      .then(() => {
        this.unfinished -= body.length
      })
  }
}

export const { track, flushBatchTrack } = new BatchTracker()
