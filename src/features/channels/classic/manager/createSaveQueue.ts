interface Save {
  send: () => Promise<unknown>
  /** Only the last save of a row hears of its end: it has made the others pointless. */
  onEnd: (isSaved: boolean) => void
}

/** For saves that each replace the whole: one is on its way at a time, and only the newest follows it. */
export function createSaveQueue() {
  let waiting: Save | undefined
  let isSending = false
  return async (newest: Save) => {
    waiting = newest
    if (isSending) return
    isSending = true
    while (waiting) {
      const save: Save = waiting
      waiting = undefined
      const isSaved = await save.send().then(
        () => true,
        () => false,
      )
      if (!waiting) save.onEnd(isSaved)
    }
    isSending = false
  }
}
