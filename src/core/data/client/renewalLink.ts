import { ApolloLink } from '@apollo/client'
import { Observable, startWith, switchMap, take } from 'rxjs'
import { ConnectionIndicatorHelper } from '../ConnectionIndicatorHelper'
import { isWrite } from './mayRepeat'

/**
 * The answers that were on their way when the connection was lost may never come, and nothing says so. What
 * only reads is therefore asked again once there is a connection, rather than when its deadline has passed.
 */
export const renewalLink = () =>
  new ApolloLink((operation, forward) => {
    if (isWrite(operation)) return forward(operation)
    return reconnections.pipe(
      startWith(undefined),
      switchMap(() => forward(operation)),
      take(1),
    )
  })

const reconnections = new Observable<void>(caller => {
  const id = ConnectionIndicatorHelper.addAutoRetryCallback(() => caller.next())
  return () => ConnectionIndicatorHelper.removeAutoRetryCallback(id)
})
