import { useState } from 'react'

/** A state that is reset when `identity` changes, because list rows are recycled for other content. */
export function useResettingState<Value>(initial: Value, identity: unknown) {
  const [state, setState] = useState({ value: initial, identity })
  const current = state.identity === identity ? state : { value: initial, identity }
  if (current !== state) setState(current)
  return [current.value, (value: Value) => setState({ value, identity })] as const
}
