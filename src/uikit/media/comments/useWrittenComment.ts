import { useEffect, useState } from 'react'
import { type MentionText, readMentionMarkup } from './mentionText'

type Change = (now: MentionText) => MentionText

const unsent = new Map<string | undefined, MentionText>()
const fields = new Map<string | undefined, (change: Change) => void>()

/** What stands in a field. With a key it outlives the field, until it is sent or the app is closed. */
export function useWrittenComment(key: string | undefined, start: string) {
  const [written, setWritten] = useState(() => unsent.get(key) ?? readMentionMarkup(start))
  useEffect(() => {
    if (!key) return
    unsent.set(key, written)
    fields.set(key, setWritten)
    return () => void fields.delete(key)
  }, [key, written])
  return {
    written,
    setWritten,
    /** Also reaches the text when its field has gone, or a new one has taken its place. */
    changeUnsent(change: Change) {
      const left = unsent.get(key)
      if (left) unsent.set(key, change(left))
      const set = fields.get(key) ?? setWritten
      set(change)
    },
  }
}
