import type { GraphQLFormattedError } from 'graphql'
import type { DataError } from '../errors'

export const isUnauthenticated = ({ extensions }: GraphQLFormattedError) =>
  extensions?.code === 'Unauthenticated'

export const requiresTerms = ({ extensions }: GraphQLFormattedError) =>
  String(extensions?.message).includes('require terms and conditions agreement')

/** Marks the error of a mutation that is stored, and sent again once the user has logged in or accepted the terms. */
export const markForReplay = (error: GraphQLFormattedError): GraphQLFormattedError => ({
  ...error,
  extensions: { ...error.extensions, isStoredForReplay: true },
})

/**
 * Whether a rejected mutation has been stored, and will be sent again automatically. `getRetryActionFromOperation`
 * decides which mutations are stored.
 */
export const isStoredForReplay = ({ graphQLErrors = [] }: Pick<DataError, 'graphQLErrors'>) =>
  graphQLErrors.some(({ extensions }) => extensions?.isStoredForReplay === true)
