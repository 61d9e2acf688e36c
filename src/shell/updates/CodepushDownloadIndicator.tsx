/*
 * Turns the events of the over-the-air update service into one line of text and a spinner. Status
 * and download progress arrive through separate listeners, and each event recomputes the line from
 * the latest of both by `describe`. A result without a message changes the spinner but keeps the
 * text already shown. Both listeners are removed on unmount by the ids received when adding them.
 */
import { useEffect, useState } from 'react'
import { ActivityIndicator } from 'react-native'
import { type DownloadProgress, SyncStatus } from '@/platform/overTheAir'
import { Text, View } from '@/uikit'
import { CodepushStatusSingleton } from './CodepushStatusSingleton'

/**
 * Used both for the installed status and for a download that is almost complete, so the text
 * doesn't change between the two.
 */
const DOWNLOADED = 'Download complete, waiting next restart to apply updates.'

/** The status of the over-the-air update service, with a spinner while it is working. */
export function CodepushDownloadIndicator() {
  const [line, setLine] = useState({ message: 'Waiting system ready...', isWorking: true })

  useEffect(() => {
    // Plain variables of the effect are enough, since they aren't rendered themselves. Each
    // listener gets one of the two values and needs the last one of the other.
    let status: SyncStatus | undefined
    let progress: DownloadProgress = { receivedBytes: 0, totalBytes: 0 }
    // The old message is spread first, so it survives only if the description has no `message`
    // property at all. A property set to undefined would overwrite it.
    const updateLine = () => setLine(({ message }) => ({ message, ...describe(status, progress) }))
    const statusId = CodepushStatusSingleton.addStatusListener(next => {
      status = next
      updateLine()
    })
    const progressId = CodepushStatusSingleton.addDownloadProgressListener(next => {
      progress = next
      updateLine()
    })
    return () => {
      CodepushStatusSingleton.removeStatusListener(statusId)
      CodepushStatusSingleton.removeDownloadProgressListener(progressId)
    }
  }, [])

  return (
    <View flexDirection="row" flexAlignItems="center">
      <Text size="xmicro" colorScheme="secondary">
        {`Codepush status: ${line.message}`}
      </Text>
      {line.isWorking && <ActivityIndicator size={10} />}
    </View>
  )
}

/** If `message` is missing, the last message stays on the screen. */
export function describe(
  status: SyncStatus | undefined,
  progress: DownloadProgress,
): { message?: string; isWorking: boolean } {
  switch (status) {
    case SyncStatus.CHECKING_FOR_UPDATE:
      return { message: 'Checking for updates.', isWorking: true }
    case SyncStatus.DOWNLOADING_PACKAGE:
      return describeDownload(progress)
    case SyncStatus.INSTALLING_UPDATE:
      return { message: 'Installing update.', isWorking: true }
    case SyncStatus.UP_TO_DATE:
      return { message: 'Your application is up-to-date.', isWorking: false }
    case SyncStatus.UPDATE_INSTALLED:
      return { message: DOWNLOADED, isWorking: false }
    case SyncStatus.UNKNOWN_ERROR:
      return { message: 'Update error.', isWorking: false }
    case SyncStatus.SYNC_IN_PROGRESS:
      // No spinner here, although a sync is running, because this status tells of a different
      // sync.
      return { message: 'Another sync on progress.', isWorking: false }
    // Also covers the time before the first status, when 'Waiting system ready...' stays on the
    // screen with the spinner.
    default:
      return { isWorking: true }
  }
}

function describeDownload({ receivedBytes, totalBytes }: DownloadProgress) {
  // The total is 0 until the first progress arrives. Dividing by it would show 'NaN%'.
  if (totalBytes === 0) return { isWorking: true }
  const percentage = (receivedBytes / totalBytes) * 100
  // From 99% on the download counts as complete and the spinner stops, even if the status hasn't
  // changed yet: 995 of 1000 bytes are 99.5%. Below that, 512 of 2048 bytes show 25%, and rounding
  // gives 99% at most.
  if (percentage >= 99) return { message: DOWNLOADED, isWorking: false }
  return { message: `Downloading update: ${Math.round(percentage)}%.`, isWorking: true }
}
