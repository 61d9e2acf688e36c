interface Save {
  send: () => Promise<unknown>
  /** Called only for the last save: each one replaces the whole, so the results of the others don't matter. */
  onEnd: (isSaved: boolean) => void
}

/**
 * A queue for saves that each replace all of the saved data. Only one request is in flight at a time, and of the saves
 * that are requested during it only the latest is sent.
 */
export function createSaveQueue() {
  let nextSave: Save | undefined
  let isSending = false
  return async (newest: Save) => {
    nextSave = newest
    if (isSending) return
    isSending = true
    while (nextSave) {
      const save: Save = nextSave
      nextSave = undefined
      const isSaved = await save.send().then(
        () => true,
        () => false,
      )
      if (!nextSave) save.onEnd(isSaved)
    }
    isSending = false
  }
}
