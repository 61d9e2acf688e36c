import { ApolloClient, HttpLink } from '@apollo/client'
import { ApolloProvider } from '@apollo/client/react'
import { BaseNavigationContainer } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { cache } from '@/core/data/client/cache'
import { ReactionTypesProvider } from '@/features/comments/ReactionTypesProvider'
import { settings } from '@/settings'

/** Real records for the cards below, without the app's session around them. */
export function SandboxData({ children }: { children: ReactNode }) {
  return (
    <ApolloProvider client={client}>
      {/* Players ask it whether their screen is covered. */}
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
