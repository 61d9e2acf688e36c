import { ApolloLink } from '@apollo/client'
import { Observable, type Subscriber } from 'rxjs'

interface Run {
  callers: Set<Subscriber<ApolloLink.Result>>
  timer: ReturnType<typeof setTimeout>
}

/**
 * Collapses rapid requests that share a `debounceKey`: only the last one of a run is sent, once the
 * run has paused, and every caller of the run gets its answer.
 */
export function debounceLink(pause: number): ApolloLink {
  const runs = new Map<string, Run>()

  return new ApolloLink((operation, forward) => {
    const { debounceKey } = operation.getContext()
    if (!debounceKey) return forward(operation)

    return new Observable(caller => {
      const run = runs.get(debounceKey)
      clearTimeout(run?.timer)
      const callers: Run['callers'] = (run?.callers ?? new Set()).add(caller)
      const send = () => {
        runs.delete(debounceKey)
        forward(operation).subscribe({
          next: result => callers.forEach(one => void one.next(result)),
          error: failure => callers.forEach(one => void one.error(failure)),
          complete: () => callers.forEach(one => void one.complete()),
        })
      }
      runs.set(debounceKey, { callers, timer: setTimeout(send, pause) })
      return () => callers.delete(caller)
    })
  })
}
