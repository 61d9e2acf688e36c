import { ApolloLink, CombinedGraphQLErrors } from '@apollo/client'
import { tap } from 'rxjs'
import { isNotFound } from '../errors'
import { watchPull } from '../pull'
import { isUnauthenticated } from './refusals'

/** Tells of a failure in what the reader has pulled for. It stands outside every step that sends again. */
export const pullLink = () =>
  new ApolloLink((operation, forward) => {
    const tell = watchPull()
    return forward(operation).pipe(
      tap({
        next(result) {
          const { errors = [] } = result
          if (errors.length === 0 || errors.some(isUnauthenticated)) return
          if (!isNotFound(new CombinedGraphQLErrors(result))) tell()
        },
        error: tell,
      }),
    )
  })
