import { ApolloLink } from '@apollo/client'
import { isMutationOperation } from '@apollo/client/utilities'
import { tap } from 'rxjs'
import { AuthHelper } from '../AuthHelper'
import { getString } from '../store'

/**
 * Notes whose a write is: by the time it is refused, somebody else may have logged in. What is written
 * without a session is a guest's, whoever was signed in before.
 */
export function readerLink() {
  return new ApolloLink((operation, forward) => {
    if (isMutationOperation(operation.query)) {
      const signedIn = getString('access_token') ? AuthHelper.readerID : undefined
      operation.setContext({ readerID: operation.getContext().readerID ?? signedIn })
    }
    if (operation.operationName !== 'findCurrentUser') return forward(operation)
    return forward(operation).pipe(
      tap(({ data }) => {
        const reader = data?.FindCurrentUser
        // The answer can be later than the logout.
        if (reader && getString('access_token')) AuthHelper.readerID = reader.id
      }),
    )
  })
}

/** A write can wait so long that its reader has logged out. Whoever follows hears nothing of it. */
export function isOfFormerReader({ getContext }: ApolloLink.Operation) {
  const { readerID } = getContext()
  return Boolean(readerID) && readerID !== AuthHelper.readerID
}
