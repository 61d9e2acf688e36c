import type { GraphQLFormattedError } from 'graphql'
import type { DataError } from '../errors'

export const isUnauthenticated = ({ extensions }: GraphQLFormattedError) =>
  extensions?.code === 'Unauthenticated'

export const requiresTerms = ({ extensions }: GraphQLFormattedError) =>
  String(extensions?.message).includes('require terms and conditions agreement')

/** Marks the refusal of a write that is kept, to be sent again once the reader has logged in or agreed. */
export const asHeld = (error: GraphQLFormattedError): GraphQLFormattedError => ({
  ...error,
  extensions: { ...error.extensions, isHeldForReplay: true },
})

/** Whether the reader will find a refused write done by itself. Few kinds of writes are kept. */
export const isHeldForReplay = ({ graphQLErrors = [] }: Pick<DataError, 'graphQLErrors'>) =>
  graphQLErrors.some(({ extensions }) => extensions?.isHeldForReplay === true)
