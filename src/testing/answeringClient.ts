import { ApolloClient, ApolloLink } from '@apollo/client'
import { LocalState } from '@apollo/client/local-state'
import type { DocumentNode } from 'graphql'
import { Observable } from 'rxjs'
import { cache } from '@/core/data/client/cache'
import { resolvers } from '@/core/data/client/resolvers'
import { completeRecord } from './completeRecord'

type Answer = object | Error

/**
 * A client over the app's own cache, emptied, whose server answers by operation name. Fields that an
 * answer leaves out are null; an operation without an answer fails, and one with a promise stays on
 * its way.
 */
export function answeringClient(
  answers: Record<string, Answer | ((variables: Record<string, unknown>) => Answer)>,
) {
  cache.reset()
  const sent: { name: string; variables: object; context: object }[] = []
  const link = new ApolloLink(operation => {
    const name = operation.operationName ?? ''
    sent.push({ name, variables: operation.variables, context: operation.getContext() })
    const given = answers[name] ?? new Error(`The test has no answer for ${name}`)
    const answer = typeof given === 'function' ? given(operation.variables) : given
    return new Observable(caller => {
      if (answer instanceof Promise) return
      if (answer instanceof Error) return caller.error(answer)
      caller.next({ data: completeRecord(operation.query as DocumentNode, answer) })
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
