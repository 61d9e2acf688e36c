import type { NavigationState } from '@react-navigation/native'

export interface NavigationReport {
  state: NavigationState
  currentPath: string
  currentRoute: NavigationState['routes'][number]
  /** The name of the focused screen, or of the focused tab. */
  pageName: string
}

type Listener = (report: NavigationReport) => void

const listeners = new Set<Listener>()

/** Notifies its listeners about every screen change in the default interface. */
export const navigationStateEmitter = {
  subscribe(listener: Listener) {
    listeners.add(listener)
    return () => {
      listeners.delete(listener)
    }
  },
  emit(report: NavigationReport) {
    for (const listener of [...listeners]) listener(report)
  },
}
