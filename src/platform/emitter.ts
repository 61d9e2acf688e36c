export type Unsubscribe = () => void

export interface Emitter<Value> {
  on(listener: (value: Value) => void): Unsubscribe
  emit(value: Value): void
}

export function createEmitter<Value>(): Emitter<Value> {
  const listeners = new Set<{ call: (value: Value) => void }>()
  return {
    on(call) {
      // Wrapped in an object, so that a function that was added twice can be removed once.
      const entry = { call }
      listeners.add(entry)
      return () => {
        listeners.delete(entry)
      }
    },
    emit(value) {
      for (const entry of [...listeners]) entry.call(value)
    },
  }
}
