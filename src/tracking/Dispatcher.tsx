import { type ComponentType, createContext, use } from 'react'

/**
 * Passes signals between components that don't know each other. Keys are texts, and a key holds its
 * newest callback. Most never unregister, so a callback must be harmless once its component has gone;
 * only rows of lists, of which there are thousands, take theirs away.
 */
export class Dispatcher {
  readonly callbackMap = new Map<string, (payload: unknown) => void>()

  /** The key alone says which payload its senders hand over. */
  setCallback<Payload>(key: string, callback: (payload: Payload) => void) {
    this.callbackMap.set(key, callback as (payload: unknown) => void)
  }

  /** Does nothing when the key has a newer callback. */
  removeCallback(key: string, callback: (payload: never) => void) {
    if (this.callbackMap.get(key) === callback) this.callbackMap.delete(key)
  }

  dispatch(key: string, payload?: unknown) {
    this.callbackMap.get(key)?.(payload)
  }

  /** Calls every key that contains `part`. A key registered on the way isn't called. */
  dispatchSimilar(part: string, payload?: unknown) {
    const keys = [...this.callbackMap.keys()].filter(key => key.includes(part))
    for (const key of keys) this.dispatch(key, payload)
  }
}

const DispatcherContext = createContext(new Dispatcher())

export const DispatcherProvider = DispatcherContext.Provider
/** The app itself doesn't use it. */
export const DispatcherConsumer = DispatcherContext.Consumer
export const useDispatcher = () => use(DispatcherContext)

/** Hands the component the prop `dispatcher`. The app itself doesn't use it. */
export function withDispatcher<Props extends { dispatcher: Dispatcher }>(
  Component: ComponentType<Props>,
) {
  function WithDispatcher(props: Omit<Props, 'dispatcher'>) {
    return <Component {...(props as Props)} dispatcher={useDispatcher()} />
  }
  return Object.assign(WithDispatcher, Component)
}
