import type { DocumentNode } from 'graphql'
import { Component, type ReactNode } from 'react'
import type { RequestContext } from './requestContext'
import { type QueryOptions, type QueryResult, useDocumentQuery } from './useDocumentQuery'

export type QueryProps<Data, Variables> = QueryOptions<Data, Variables> & {
  query: DocumentNode
  children?: (result: QueryResult<Data, Variables>) => ReactNode
}

/** The base class of all query classes. A subclass adds its GraphQL document, and perhaps a `defaultContext`. */
export class Query<Data = unknown, Variables = Record<string, unknown>> extends Component<
  QueryProps<Data, Variables>
> {
  static defaultContext: RequestContext = {}

  render() {
    const { context, ...props } = this.props
    const { defaultContext } = this.constructor as typeof Query
    return <QueryRunner {...props} context={{ ...defaultContext, ...context }} />
  }
}

function QueryRunner<Data, Variables>({
  query,
  children,
  ...options
}: QueryProps<Data, Variables>) {
  const result = useDocumentQuery<Data, Variables>(query, options)
  return children?.(result) ?? null
}
