import { ApolloLink } from '@apollo/client'
import { Observable, type Subscriber, type Subscription } from 'rxjs'

type Callers = Set<Subscriber<ApolloLink.Result>>

/**
 * Debounces requests with the same `debounceKey`. Only the last one is sent, after `pause` milliseconds without
 * another, and all callers get its result.
 */
export function debounceLink(pause: number): ApolloLink {
  const debounced = new Map<string, { callers: Callers; timer: ReturnType<typeof setTimeout> }>()
  const inFlight = new Map<string, { callers: Callers; request: Subscription }>()

  return new ApolloLink((operation, forward) => {
    const { debounceKey } = operation.getContext()
    if (!debounceKey) return forward(operation)

    const send = (newCallers: Callers) => {
      debounced.delete(debounceKey)
      // Cancel the previous request. Otherwise, if it is parked, it would be sent after the new request and undo its
      // change: a parked like would undo a later unlike.
      const earlier = inFlight.get(debounceKey)
      earlier?.request.unsubscribe()
      const callers: Callers = new Set([...(earlier?.callers ?? []), ...newCallers])
      const request = forward(operation).subscribe({
        next: result => callers.forEach(one => void one.next(result)),
        error: failure => callers.forEach(one => void one.error(failure)),
        complete: () => callers.forEach(one => void one.complete()),
      })
      inFlight.set(debounceKey, { callers, request })
      request.add(() => inFlight.delete(debounceKey))
    }

    return new Observable(caller => {
      const run = debounced.get(debounceKey)
      clearTimeout(run?.timer)
      const callers: Callers = (run?.callers ?? new Set()).add(caller)
      debounced.set(debounceKey, { callers, timer: setTimeout(() => send(callers), pause) })
    })
  })
}
