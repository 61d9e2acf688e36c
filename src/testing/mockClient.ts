import { ApolloClient, ApolloLink } from '@apollo/client'
import { LocalState } from '@apollo/client/local-state'
import type { DocumentNode } from 'graphql'
import { Observable } from 'rxjs'
import { cache } from '@/core/data/client/cache'
import { resolvers } from '@/core/data/client/resolvers'
import { completeRecord } from './completeRecord'

type MockResponse = object | Error

/**
 * An Apollo client with the app's own cache, which is reset, and a mocked server. `responses` has the response for each
 * operation by its name. Fields that the response leaves out are null. An operation without a response fails. If
 * the response is a promise, the operation stays in flight for ever.
 */
export function mockClient(
  responses: Record<string, MockResponse | ((variables: Record<string, unknown>) => MockResponse)>,
) {
  cache.reset()
  const sent: { name: string; variables: object; context: object }[] = []
  const link = new ApolloLink(operation => {
    const name = operation.operationName ?? ''
    sent.push({ name, variables: operation.variables, context: operation.getContext() })
    const given = responses[name] ?? new Error(`The test has no response for ${name}`)
    const response = typeof given === 'function' ? given(operation.variables) : given
    return new Observable(caller => {
      if (response instanceof Promise) return
      if (response instanceof Error) return caller.error(response)
      caller.next({ data: completeRecord(operation.query as DocumentNode, response) })
      caller.complete()
    })
  })
  const client = new ApolloClient({
    cache,
    link,
    localState: new LocalState({ resolvers }),
    devtools: { enabled: false },
  })
  return { client, cache, sent }
}
