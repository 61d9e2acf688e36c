import type {
  ApolloCache,
  ApolloClient,
  ErrorPolicy,
  InternalRefetchQueriesInclude,
} from '@apollo/client'
import { useMutation } from '@apollo/client/react'
import type { DocumentNode } from 'graphql'
import { Component, type ReactNode } from 'react'
import type { DataError } from './errors'
import type { RequestContext } from './requestContext'

export interface MutationOptions<Data, Variables> {
  variables?: Variables
  context?: RequestContext
  errorPolicy?: ErrorPolicy
  /** With "no-cache" the response isn't written to the cache. */
  fetchPolicy?: 'network-only' | 'no-cache'
  update?: (cache: ApolloCache, result: { data?: Data | null }) => void
  optimisticResponse?: Data
  refetchQueries?: InternalRefetchQueriesInclude
  awaitRefetchQueries?: boolean
  onCompleted?: (data: Data) => void
  onError?: (error: DataError) => void
}

export type MutationFunction<Data, Variables> = (
  options?: MutationOptions<Data, Variables>,
) => Promise<{ data?: Data | null; error?: DataError }>

export interface MutationResult<Data> {
  data?: Data | null
  loading: boolean
  error?: DataError
  called: boolean
  client: ApolloClient
  reset: () => void
}

export type MutationProps<Data, Variables> = MutationOptions<Data, Variables> & {
  mutation: DocumentNode
  children: (mutate: MutationFunction<Data, Variables>, result: MutationResult<Data>) => ReactNode
}

/** The base class of all mutation classes. A subclass only adds its GraphQL document. */
export class Mutation<Data = unknown, Variables = Record<string, unknown>> extends Component<
  MutationProps<Data, Variables>
> {
  render() {
    return <MutationProxy {...this.props} />
  }
}

function MutationProxy<Data, Variables>({
  mutation,
  children,
  ...options
}: MutationProps<Data, Variables>) {
  const [mutate, result] = useMutation(mutation, options as never)
  return children(
    mutate as unknown as MutationFunction<Data, Variables>,
    result as unknown as MutationResult<Data>,
  )
}
