import { AuthHelper } from './AuthHelper'

interface Save {
  send: () => Promise<unknown>
  /**
   * Called only for the last save. Each save replaces all of the data, so the results of the earlier ones don't matter.
   * After a logout `hasFailed` is false, because the next user must not see the error.
   */
  onEnd: (hasFailed: boolean) => void
}

/**
 * A queue for saves that each replace all of the saved data. Only one request is in flight at a time. If several saves
 * are requested in the meantime, only the latest of them is sent.
 */
export function createSaveQueue() {
  let nextSave: Save | undefined
  let isSending = false
  return async ({ send, onEnd }: Save) => {
    const { readerID } = AuthHelper
    nextSave = {
      async send() {
        // Another user can log in during a slow request, and must not get the data that were queued before.
        if (AuthHelper.isPreviousReader(readerID)) throw new Error('Another user has logged in')
        await send()
      },
      onEnd: hasFailed => onEnd(hasFailed && !AuthHelper.isPreviousReader(readerID)),
    }
    if (isSending) return
    isSending = true
    while (nextSave) {
      const save: Save = nextSave
      nextSave = undefined
      const hasFailed = await save.send().then(
        () => false,
        () => true,
      )
      if (!nextSave) save.onEnd(hasFailed)
    }
    isSending = false
  }
}
