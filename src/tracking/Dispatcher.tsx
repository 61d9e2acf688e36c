import { type ComponentType, createContext, use } from 'react'

/**
 * Events between components that don't know each other. Each key has one callback, the newest. Most callbacks are
 * never removed, so they must do no harm after their component has unmounted. Only list rows, of which there are
 * thousands, call `removeCallback`.
 */
export class Dispatcher {
  readonly callbackMap = new Map<string, (payload: unknown) => void>()

  /** `Payload` isn't checked: all callers of `dispatch` with this key have to pass the right type. */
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

  /** Calls the callbacks of all keys that contain `part`, but not those that are registered during these calls. */
  dispatchSimilar(part: string, payload?: unknown) {
    const keys = [...this.callbackMap.keys()].filter(key => key.includes(part))
    for (const key of keys) this.dispatch(key, payload)
  }
}

const DispatcherContext = createContext(new Dispatcher())

export const DispatcherProvider = DispatcherContext.Provider
/** Not used by the app itself. */
export const DispatcherConsumer = DispatcherContext.Consumer
export const useDispatcher = () => use(DispatcherContext)

/** Passes the dispatcher to the component as a prop. Not used by the app itself. */
export function withDispatcher<Props extends { dispatcher: Dispatcher }>(
  Component: ComponentType<Props>,
) {
  function WithDispatcher(props: Omit<Props, 'dispatcher'>) {
    return <Component {...(props as Props)} dispatcher={useDispatcher()} />
  }
  return Object.assign(WithDispatcher, Component)
}
