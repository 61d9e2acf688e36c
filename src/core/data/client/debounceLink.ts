import { ApolloLink } from '@apollo/client'
import { Observable, type Subscriber, type Subscription } from 'rxjs'

type Callers = Set<Subscriber<ApolloLink.Result>>

/**
 * Collapses rapid requests that share a `debounceKey`: only the last one of a run is sent, once the
 * run has paused, and every caller of the run gets its answer.
 */
export function debounceLink(pause: number): ApolloLink {
  const waiting = new Map<string, { callers: Callers; timer: ReturnType<typeof setTimeout> }>()
  const unanswered = new Map<string, { callers: Callers; request: Subscription }>()

  return new ApolloLink((operation, forward) => {
    const { debounceKey } = operation.getContext()
    if (!debounceKey) return forward(operation)

    const send = (newCallers: Callers) => {
      waiting.delete(debounceKey)
      // An earlier run may be parked. Sent again after this one, it would undo it.
      const earlier = unanswered.get(debounceKey)
      earlier?.request.unsubscribe()
      const callers: Callers = new Set([...(earlier?.callers ?? []), ...newCallers])
      const request = forward(operation).subscribe({
        next: result => callers.forEach(one => void one.next(result)),
        error: failure => callers.forEach(one => void one.error(failure)),
        complete: () => callers.forEach(one => void one.complete()),
      })
      unanswered.set(debounceKey, { callers, request })
      request.add(() => unanswered.delete(debounceKey))
    }

    return new Observable(caller => {
      const run = waiting.get(debounceKey)
      clearTimeout(run?.timer)
      const callers: Callers = (run?.callers ?? new Set()).add(caller)
      waiting.set(debounceKey, { callers, timer: setTimeout(() => send(callers), pause) })
    })
  })
}
