import { useEffect, useState } from 'react'

const TYPING_PAUSE = 1000

/** The text in a route's query. The first letter counts at once, further changes after a pause. */
export function useSuggestTopic(query: string | undefined) {
  const typed = new URLSearchParams(query).get('suggest') ?? ''
  const [suggestTopic, setSuggestTopic] = useState(typed)
  if (!suggestTopic && typed) setSuggestTopic(typed)

  useEffect(() => {
    const timer = setTimeout(() => setSuggestTopic(typed), TYPING_PAUSE)
    return () => clearTimeout(timer)
  }, [typed])
  return suggestTopic
}
