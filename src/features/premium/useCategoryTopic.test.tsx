import { ApolloProvider } from '@apollo/client/react'
import { renderHook, waitFor } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { mockClient } from '@/testing/mockClient'
import { useCategoryTopic } from './useCategoryTopic'

const topicIDs: Record<string, string> = { 'kabar-daerah': '308', 'pemilu-2029': '5', '2029': '7' }

test.each([
  ['a slug', 'kabar-daerah', '308'],
  ['a slug and an id', 'kabar-daerah-308', '308'],
  ['a slug that ends with a number', 'pemilu-2029', '5'],
  ['a slug of digits', '2029', '7'],
  ['only an id', '308', '308'],
])('the topic of a category is found by %s', async (_name, pathSegment, topicID) => {
  const { client } = mockClient({
    findTopicBySlug: ({ slug }) => {
      const id = topicIDs[String(slug)]
      return id ? { FindTopicBySlug: { id, slug } } : new Error('NotFound')
    },
  })
  const { result } = renderHook(() => useCategoryTopic(pathSegment), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  })
  await waitFor(() => expect(result.current.loading).toBe(false))
  expect(result.current.topicID).toBe(topicID)
})
