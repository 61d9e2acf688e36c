import { useEffect, useState } from 'react'

/** Returns a new value only after it has stayed the same for the whole delay, in milliseconds. */
export function useDebouncedValue<Value>(value: Value, delay: number): Value {
  const [debounced, setDebounced] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setDebounced(() => value), delay)
    return () => clearTimeout(timer)
  }, [value, delay])
  return debounced
}
