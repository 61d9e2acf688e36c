import type { GraphQLFormattedError } from 'graphql'
import type { DataError } from '../errors'

export const isUnauthenticated = ({ extensions }: GraphQLFormattedError) =>
  extensions?.code === 'Unauthenticated'

export const requiresTerms = ({ extensions }: GraphQLFormattedError) =>
  String(extensions?.message).includes('require terms and conditions agreement')

/** Whether a refused write is kept, to be sent again once the reader has logged in or agreed. */
export const isHeldForReplay = ({ graphQLErrors = [] }: Pick<DataError, 'graphQLErrors'>) =>
  graphQLErrors.some(error => isUnauthenticated(error) || requiresTerms(error))
