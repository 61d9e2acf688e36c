import type { ApolloClient } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { type ReactNode, useEffect, useState } from 'react'
import type { SessionTracker } from '../AuthHelper'
import { mmkvAdapter, SCHEMA_VERSION, STORAGE_NAMESPACE } from '../mmkvAdapter'
import { apolloClient } from './apolloClient'
import { cache } from './cache'
import { type PersistenceConfig, persistCache } from './persistCache'

interface Props {
  tracker: SessionTracker & { alias(): string }
  /** The queries whose results are stored for the next start of the app. */
  persistenceConfigs: (userAliasID: string) => PersistenceConfig[]
  children?: ReactNode
}

/**
 * Creates the app's Apollo client. The children mount once the stored results are back in the cache, so that no screen
 * reads a cache that is only partly restored.
 */
export function ApolloInitiator({ tracker, persistenceConfigs, children }: Props) {
  const [client, setClient] = useState<ApolloClient | null>(null)

  // biome-ignore lint/correctness/useExhaustiveDependencies: the client is built once per run
  useEffect(() => {
    const newClient = apolloClient(tracker)
    const hideLoading = () => setClient(newClient)
    restore({ tracker, persistenceConfigs }).then(hideLoading, hideLoading)
  }, [])

  return client && <ApolloProvider client={client}>{children}</ApolloProvider>
}

async function restore({ tracker, persistenceConfigs }: Props) {
  await persistCache({
    cache,
    storage: mmkvAdapter(STORAGE_NAMESPACE, SCHEMA_VERSION),
    persistenceConfigs: persistenceConfigs(tracker.alias()),
  })
}
