import type { ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import type { ComponentType } from 'react'
import { carryStatics } from '@/uikit'

/** Hands the component the GraphQL client as `client`. */
export function withApolloClient<Props extends { client: ApolloClient }>(
  Component: ComponentType<Props>,
) {
  function WithApolloClient(props: Omit<Props, 'client'>) {
    return <Component {...(props as Props)} client={useApolloClient()} />
  }
  return carryStatics(WithApolloClient, Component)
}
