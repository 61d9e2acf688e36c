import { overTheAir } from '@/platform/overTheAir'
import { CodepushStatusSingleton } from '@/shell/updates/CodepushStatusSingleton'

/** Starts the over-the-air updates, and stores their status for the menus. */
export function startUpdates() {
  overTheAir.onStatus(CodepushStatusSingleton.setStatus)
  overTheAir.onProgress(CodepushStatusSingleton.setDownloadProgress)
  overTheAir.start()
}
