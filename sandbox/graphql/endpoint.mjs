import { sendJson } from '../http.mjs'
import { readerOf } from '../rest/sessions.mjs'
import { Refusal } from './refusal.mjs'
import { digestOf, run } from './run.mjs'
import { withoutEmptyLists, withoutRepetitions } from './shorten.mjs'

const unknownDigest = {
  errors: [
    { message: 'PersistedQueryNotFound', extensions: { code: 'PERSISTED_QUERY_NOT_FOUND' } },
  ],
}

/** What a request asks for: one operation by GET or POST, or a POSTed list of them. */
export const operationsOf = exchange => [askedIn(exchange)].flat().filter(Boolean)

/** An operation's document, which may come as its digest alone. */
export const documentOf = (world, { query, extensions }) =>
  query || world.documents.get(extensions?.persistedQuery?.sha256Hash)

/** Answers an operation with one result, and a list with a list of the same length and order. */
export async function answerGraphql(exchange, world) {
  const asked = askedIn(exchange)
  if (!asked || typeof asked !== 'object') {
    return sendJson(exchange.response, { errors: [{ message: 'the request is not JSON' }] }, 400)
  }
  const context = { world, exchange, ...readerOf(world, exchange.headers.authorization) }
  const answers = await Promise.all([asked].flat().map(operation => answerOne(operation, context)))
  if (exchange.isShort) answers.pop()
  sendJson(exchange.response, Array.isArray(asked) ? answers : answers[0])
}

function askedIn({ method, query, json }) {
  if (method !== 'GET') return json()
  try {
    return {
      query: query.query,
      operationName: query.operationName,
      variables: query.variables && JSON.parse(query.variables),
      extensions: query.extensions && JSON.parse(query.extensions),
    }
  } catch {
    return undefined
  }
}

async function answerOne(operation, context) {
  const { world, exchange } = context
  const { refused } = exchange
  if (refused && (!refused.operation || refused.operation === operation.operationName)) {
    return { data: null, errors: [refusalOf(refused.details)] }
  }
  const digest = operation.extensions?.persistedQuery?.sha256Hash
  const query = documentOf(world, operation)
  if (!query) return unknownDigest
  if (digest && operation.query) {
    if (digestOf(operation.query) !== digest) {
      return { errors: [{ message: 'provided sha does not match query' }] }
    }
    world.documents.set(digest, operation.query)
  }
  const result = await run({ ...operation, query }, context)
  if (!result.data) return result
  const data = withoutEmptyLists(result.data)
  return { ...result, data: exchange.headers.deduplicate ? withoutRepetitions(data) : data }
}

function refusalOf({ message = 'Internal: the sandbox was asked to fail', ...extensions }) {
  const refusal = new Refusal(message, extensions)
  return { message, extensions: refusal.extensions }
}
