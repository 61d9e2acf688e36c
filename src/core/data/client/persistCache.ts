import type { InMemoryCache, OperationVariables } from '@apollo/client'
import type { DocumentNode } from 'graphql'
import { operationName } from '../gql'
import type { CacheAdapter } from '../mmkvAdapter'

export interface PersistenceConfig {
  /** The query whose result is stored. If `variables` is set, only the result for these variables is stored. */
  match: { query: DocumentNode; variables?: OperationVariables }
  /** When a stored result expires, in milliseconds since the epoch. */
  ttl: number
}

interface StoredResult {
  variables?: OperationVariables
  data: unknown
}

interface Options {
  cache: InMemoryCache
  storage: CacheAdapter
  persistenceConfigs: PersistenceConfig[]
}

/** Restores the stored results of the queries in `persistenceConfigs` into the cache, and stores each later result. */
export async function persistCache({ cache, storage, persistenceConfigs }: Options) {
  await Promise.all(
    persistenceConfigs.map(async ({ match }) => {
      const stored = await storage.getItem<StoredResult>(operationName(match.query))
      if (stored && matches(match.variables, stored.variables)) {
        cache.writeQuery({ query: match.query, ...stored })
      }
    }),
  ).finally(() => {
    const write = cache.write.bind(cache)
    cache.write = options => {
      const reference = write(options)
      if (options.dataId === 'ROOT_QUERY') {
        const name = operationName(options.query)
        const config = persistenceConfigs.find(
          ({ match }) =>
            operationName(match.query) === name && matches(match.variables, options.variables),
        )
        const result: StoredResult = { variables: options.variables, data: options.result }
        if (config) void storage.setItem(name, result, config.ttl)
      }
      return reference
    }
  })
}

/** An undefined variable counts as a missing one. */
function matches(expected: OperationVariables | undefined, given: OperationVariables = {}) {
  if (!expected) return true
  return Object.keys({ ...expected, ...given }).every(name => expected[name] === given[name])
}
