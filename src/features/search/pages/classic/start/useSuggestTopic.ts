import { useEffect, useState } from 'react'

const TYPING_PAUSE = 1000

/** The search text in a route's query string, debounced except for its first letter. */
export function useSuggestTopic(query: string | undefined) {
  const typed = new URLSearchParams(query).get('suggest')?.trim() ?? ''
  const [suggestTopic, setSuggestTopic] = useState(typed)
  if (!suggestTopic && typed) setSuggestTopic(typed)

  useEffect(() => {
    const timer = setTimeout(() => setSuggestTopic(typed), TYPING_PAUSE)
    return () => clearTimeout(timer)
  }, [typed])
  return suggestTopic
}
