import { sendJson } from '../http.mjs'
import { readerOf } from '../rest/sessions.mjs'
import { digestOf, run } from './run.mjs'

const unknownDigest = {
  errors: [
    { message: 'PersistedQueryNotFound', extensions: { code: 'PERSISTED_QUERY_NOT_FOUND' } },
  ],
}

/** GET with a digest, a POSTed operation, or a POSTed list of them that is answered as a list. */
export async function answerGraphql(exchange, world) {
  const asked = exchange.method === 'GET' ? fromQueryString(exchange.query) : exchange.json()
  if (!asked || typeof asked !== 'object') {
    return sendJson(exchange.response, { errors: [{ message: 'the request is not JSON' }] }, 400)
  }
  const answer = Array.isArray(asked)
    ? await Promise.all(asked.map(operation => answerOne(operation, exchange, world)))
    : await answerOne(asked, exchange, world)
  sendJson(exchange.response, answer)
}

function fromQueryString({ query, operationName, variables, extensions }) {
  try {
    return {
      query,
      operationName,
      variables: variables && JSON.parse(variables),
      extensions: extensions && JSON.parse(extensions),
    }
  } catch {
    return undefined
  }
}

async function answerOne(operation, exchange, world) {
  const digest = operation.extensions?.persistedQuery?.sha256Hash
  const query = operation.query || world.documents.get(digest)
  if (!query) return unknownDigest
  if (digest && operation.query) {
    if (digestOf(operation.query) !== digest) {
      return { errors: [{ message: 'provided sha does not match query' }] }
    }
    world.documents.set(digest, operation.query)
  }
  return run(
    { ...operation, query },
    { world, exchange, ...readerOf(world, exchange.headers.authorization) },
  )
}
