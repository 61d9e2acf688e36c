import { type DownloadProgress, SyncStatus } from '@/platform/overTheAir'

/** Stores the last value, and sends each one to all listeners. A new listener gets the last value at once. */
class ValueEmitter<Value> {
  private readonly listeners = new Map<string, (value: Value) => void>()

  constructor(public last: Value) {}

  set(value: Value) {
    this.last = value
    for (const listener of [...this.listeners.values()]) listener(value)
  }

  add(listener: (value: Value) => void) {
    let id = Date.now() + this.listeners.size
    // If a listener has been removed before, this id may already belong to another listener.
    while (this.listeners.has(String(id))) id++
    listener(this.last)
    this.listeners.set(String(id), listener)
    return id
  }

  remove(id: number) {
    this.listeners.delete(String(id))
  }
}

const statuses = new ValueEmitter<SyncStatus>(SyncStatus.UP_TO_DATE)
const progresses = new ValueEmitter<DownloadProgress>({ receivedBytes: 0, totalBytes: 0 })

/** The status of the over-the-air update service. */
export const CodepushStatusSingleton = {
  setStatus: (status: SyncStatus) => statuses.set(status),
  addStatusListener: (listener: (status: SyncStatus) => void) => statuses.add(listener),
  removeStatusListener: (id: number) => statuses.remove(id),
  setDownloadProgress: (progress: DownloadProgress) => progresses.set(progress),
  addDownloadProgressListener: (listener: (progress: DownloadProgress) => void) =>
    progresses.add(listener),
  removeDownloadProgressListener: (id: number) => progresses.remove(id),
}
