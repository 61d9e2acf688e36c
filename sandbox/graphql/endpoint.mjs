import { sendJson } from '../http.mjs'
import { readerOf } from '../rest/sessions.mjs'
import { ApiError } from './apiError.mjs'
import { digestOf, run } from './run.mjs'
import { withoutEmptyLists, withoutRepetitions } from './shorten.mjs'

const unknownDigest = {
  errors: [
    { message: 'PersistedQueryNotFound', extensions: { code: 'PERSISTED_QUERY_NOT_FOUND' } },
  ],
}

/** Returns the operations of a request. Its body has one operation or an array of them, a GET request has one. */
export const operationsOf = exchange => [parseBody(exchange)].flat().filter(Boolean)

/** Returns the operation's text. A persisted query can be sent without it, and is then looked up by its digest. */
export const documentOf = (world, { query, extensions }) =>
  query || world.documents.get(extensions?.persistedQuery?.sha256Hash)

/** Responds to one operation with a result, and to an array with an array in the same order. */
export async function serveGraphql(exchange, world) {
  const body = parseBody(exchange)
  if (!body || typeof body !== 'object') {
    return sendJson(exchange.response, { errors: [{ message: 'the request is not JSON' }] }, 400)
  }
  const context = { world, exchange, ...readerOf(world, exchange.headers.authorization) }
  const results = await Promise.all(
    [body].flat().map(operation => runOperation(operation, context)),
  )
  if (exchange.isShort) results.pop()
  sendJson(exchange.response, Array.isArray(body) ? results : results[0])
}

function parseBody({ method, query, json }) {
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

async function runOperation(operation, context) {
  const { world, exchange } = context
  const { errorFault } = exchange
  if (errorFault && (!errorFault.operation || errorFault.operation === operation.operationName)) {
    return { data: null, errors: [toErrorResponse(errorFault.details)] }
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

function toErrorResponse({ message = 'Internal: made to fail by control/fail', ...extensions }) {
  const apiError = new ApiError(message, extensions)
  return { message, extensions: apiError.extensions }
}
