import { ApolloClient, HttpLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { BaseNavigationContainer } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { cache } from '@/core/data/client/cache'
import { ReactionTypesProvider } from '@/features/comments/ReactionTypesProvider'
import { settings } from '@/settings'

/** Lets the children query the sandbox's data without a login. */
export function SandboxData({ children }: { children: ReactNode }) {
  return (
    <ApolloProvider client={client}>
      {/* Players need a navigation container, because they check whether another screen covers theirs. */}
      <BaseNavigationContainer>
        <ReactionTypesProvider>{children}</ReactionTypesProvider>
      </BaseNavigationContainer>
    </ApolloProvider>
  )
}

const client = new ApolloClient({
  cache,
  link: new HttpLink({ uri: settings.PUBLIC_GRAPHQL_ENDPOINT_V4 }),
})
