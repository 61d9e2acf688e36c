import { ApolloClient } from '@apollo/client'
import { LocalState } from '@apollo/client/local-state'
import type { SessionTracker } from '../AuthHelper'
// Adds `graphQLErrors`, which the screens read, to each error.
import '../errors'
import { apolloClientLink } from './apolloClientLink'
import { cache } from './cache'
import { resolvers } from './resolvers'

if (__DEV__) {
  // Without these texts Apollo logs only a URL with an error code.
  const { loadDevMessages, loadErrorMessages } = require('@apollo/client/dev')
  loadDevMessages()
  loadErrorMessages()
}

export function apolloClient(tracker: SessionTracker): ApolloClient {
  return new ApolloClient({
    link: apolloClientLink(tracker),
    cache,
    localState: new LocalState({ resolvers }),
    devtools: { enabled: false },
  })
}
