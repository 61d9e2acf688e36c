import { ApolloClient, ApolloLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { act } from '@testing-library/react-native'
import type { DocumentNode } from 'graphql'
import type { PropsWithChildren } from 'react'
import { Observable } from 'rxjs'
import { cache } from '@/core/data/client/cache'
import { completeRecord } from './completeRecord'

/**
 * A mocked server for the list in a query's root field. Each page has one record, whose id is the page's cursor, and
 * stays in flight until the test calls `respond`.
 */
export function slowPages(field: string, __typename: string) {
  const pending: Record<string, () => void> = {}
  const link = new ApolloLink(
    ({ query, variables: { cursor } }) =>
      new Observable(caller => {
        pending[cursor] = () => {
          const cursorInfo = { hasMore: true, nextCursor: String(Number(cursor) + 1) }
          const data = { [field]: { edges: [{ __typename, id: cursor }], cursorInfo } }
          caller.next({ data: completeRecord(query as DocumentNode, data) })
          caller.complete()
        }
      }),
  )
  const client = new ApolloClient({ cache, link, devtools: { enabled: false } })
  return {
    respond: (cursor: string) => act(async () => pending[cursor]()),
    wrapper: ({ children }: PropsWithChildren) => (
      <ApolloProvider client={client}>{children}</ApolloProvider>
    ),
  }
}
