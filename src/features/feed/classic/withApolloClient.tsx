import type { ApolloClient } from '@apollo/client'
import { useApolloClient } from '@apollo/client/react'
import type { ComponentType } from 'react'
import { hoistStatics } from '@/uikit'

/** Passes the Apollo client to the component as `client`. */
export function withApolloClient<Props extends { client: ApolloClient }>(
  Component: ComponentType<Props>,
) {
  function WithApolloClient(props: Omit<Props, 'client'>) {
    return <Component {...(props as Props)} client={useApolloClient()} />
  }
  return hoistStatics(WithApolloClient, Component)
}
