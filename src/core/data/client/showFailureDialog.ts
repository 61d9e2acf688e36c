import type { ApolloLink } from '@apollo/client'
import type { GraphQLFormattedError } from 'graphql'
import { dialogs } from '@/platform/dialogs'

/** Followed objects whose own screens tell the reader about a failure. */
const QUIET_FOLLOWS = ['COLLECTION', 'USER', 'PUBLISHER']

/** A burst of taps shares one answer, which is told once. */
const told = new WeakSet<object>()

/** Tells the reader that a write failed, unless the failure means that it was done before. */
export function showFailureDialog(operation: ApolloLink.Operation, result?: ApolloLink.Result) {
  const message = firstMessage(result)
  if (!isTold(operation, message)) return
  if (result && told.has(result)) return
  if (result) told.add(result)
  dialogs.alert(
    'Operasi gagal',
    message.includes('reached maximum block count')
      ? 'Gagal, kamu melebihi batas blokir pengguna'
      : 'Mohon maaf, operasi yang anda lakukan gagal, silahkan coba lagi',
  )
}

function isTold({ operationName, variables }: ApolloLink.Operation, message: string) {
  switch (operationName) {
    case 'createLike':
    case 'unlike':
    case 'createReaction':
      return message !== '' && message !== 'rpc error: code = Internal desc = data exist'
    case 'votePolling':
      return message !== '' && message !== 'Internal: user already voted'
    case 'follow':
    case 'unfollow':
      return !QUIET_FOLLOWS.includes(variables.follow?.objectType)
    case 'createReport':
    case 'createComment':
    case 'deleteCommentByID':
      return true
    default:
      return false
  }
}

function firstMessage(result?: ApolloLink.Result): string {
  const [first] = (result?.errors ?? []) as readonly GraphQLFormattedError[]
  return first?.message ?? ''
}
