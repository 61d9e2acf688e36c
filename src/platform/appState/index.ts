import { AppState as System } from 'react-native'
import type { AppState, AppStateName } from './types'

export * from './types'

export const appState: AppState = {
  current: () => nameOf(System.currentState),
  onChange: listener => subscribe('change', state => listener(nameOf(state))),
  onBlur: listener => subscribe('blur', listener),
  onFocus: listener => subscribe('focus', listener),
}

function subscribe(event: 'change' | 'blur' | 'focus', listener: (state: string) => void) {
  const subscription = System.addEventListener(event, listener)
  return () => subscription.remove()
}

/** The system's state is null while the app starts, which counts as active. */
const nameOf = (state: string | null): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active'
