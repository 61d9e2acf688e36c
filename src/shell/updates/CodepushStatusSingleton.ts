import { type DownloadProgress, SyncStatus } from '@/platform/overTheAir'

/** Keeps the last value of one kind and tells it to everybody, to newcomers at once. */
class Announcements<Value> {
  private readonly listeners = new Map<string, (value: Value) => void>()

  constructor(public last: Value) {}

  set(value: Value) {
    this.last = value
    for (const listener of [...this.listeners.values()]) listener(value)
  }

  add(listener: (value: Value) => void) {
    let id = Date.now() + this.listeners.size
    // After a removal the next number may still belong to another listener.
    while (this.listeners.has(String(id))) id++
    listener(this.last)
    this.listeners.set(String(id), listener)
    return id
  }

  remove(id: number) {
    this.listeners.delete(String(id))
  }
}

const statuses = new Announcements<SyncStatus>(SyncStatus.UP_TO_DATE)
const progresses = new Announcements<DownloadProgress>({ receivedBytes: 0, totalBytes: 0 })

/** What the over-the-air update service is doing, for whoever shows it. */
export const CodepushStatusSingleton = {
  setStatus: (status: SyncStatus) => statuses.set(status),
  addStatusListener: (listener: (status: SyncStatus) => void) => statuses.add(listener),
  removeStatusListener: (id: number) => statuses.remove(id),
  setDownloadProgress: (progress: DownloadProgress) => progresses.set(progress),
  addDownloadProgressListener: (listener: (progress: DownloadProgress) => void) =>
    progresses.add(listener),
  removeDownloadProgressListener: (id: number) => progresses.remove(id),
}
