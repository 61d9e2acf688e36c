import { useApolloClient } from '@apollo/client/react'
import { useEffect, useRef, useState } from 'react'
import type { SearchAllTopicsCMS, SearchAllTopicsCMSVariables, Topic } from '@/core/data/types'
import SearchAllTopicsCMSQuery from '../operations/SearchAllTopicsCMSQuery'

const MIN_LENGTH = 3
const TYPING_PAUSE = 1000

interface Results {
  query: string
  topics: Topic[]
  /** Undefined on the last page. */
  nextCursor?: string | null
}

interface Request {
  query: string
  cursor: string
  /** The topics of the pages before `cursor`. */
  previous: Topic[]
}

export function useTopicSearch() {
  const client = useApolloClient()
  const [text, setText] = useState('')
  const searched = text.trim()
  const [results, setResults] = useState<Results>()
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle')
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const lastRequest = useRef<Request>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  async function fetchPage(request: Request) {
    lastRequest.current = request
    const { query, cursor, previous } = request
    setStatus('loading')
    const result = await client
      .query<SearchAllTopicsCMS, SearchAllTopicsCMSVariables>({
        query: SearchAllTopicsCMSQuery.query,
        variables: { query, cursor, size: 25, sortType: 'RELEVANCE' },
        fetchPolicy: 'no-cache',
      })
      .catch(() => undefined)
    if (request !== lastRequest.current) return
    const page = result?.data?.SearchAllTopicsCMS
    setStatus(page ? 'idle' : 'failed')
    if (!page) return
    const nextCursor = page.cursorInfo?.hasMore ? page.cursorInfo.nextCursor : undefined
    setResults({ query, topics: [...previous, ...(page.edges ?? [])], nextCursor })
  }

  function search(query: string) {
    clearTimeout(timer.current)
    if (query.length >= MIN_LENGTH) void fetchPage({ query, cursor: '1', previous: [] })
  }

  const isSearchable = searched.length >= MIN_LENGTH
  return {
    text,
    results: isSearchable ? results : undefined,
    status: isSearchable ? status : 'idle',
    changeText(next: string) {
      setText(next)
      clearTimeout(timer.current)
      timer.current = setTimeout(() => search(next.trim()), TYPING_PAUSE)
    },
    searchNow: () => search(searched),
    fetchMore() {
      if (status !== 'idle' || !isSearchable || !results?.nextCursor) return
      const { query, nextCursor: cursor, topics: previous } = results
      void fetchPage({ query, cursor, previous })
    },
    retry() {
      const failed = lastRequest.current
      // The writer may have changed the search text since the failure.
      if (failed?.query === searched) void fetchPage(failed)
      else search(searched)
    },
  }
}
