import { ApolloClient } from '@apollo/client'
import { LocalState } from '@apollo/client/local-state'
import type { SessionTracker } from '../AuthHelper'
// Gives the errors the form that the screens read.
import '../errors'
import { apolloClientLink } from './apolloClientLink'
import { cache } from './cache'
import { resolvers } from './resolvers'

if (__DEV__) {
  // Without them a warning is only a number in an address.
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
