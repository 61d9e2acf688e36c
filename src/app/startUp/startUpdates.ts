import { overTheAir } from '@/platform/overTheAir'
import { CodepushStatusSingleton } from '@/shell/updates/CodepushStatusSingleton'

/** Starts the over-the-air updates and keeps their state for the menus that show it. */
export function startUpdates() {
  overTheAir.onStatus(CodepushStatusSingleton.setStatus)
  overTheAir.onProgress(CodepushStatusSingleton.setDownloadProgress)
  overTheAir.start()
}
