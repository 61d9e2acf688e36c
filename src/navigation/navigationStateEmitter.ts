import type { NavigationState } from '@react-navigation/native'

export interface NavigationReport {
  state: NavigationState
  currentPath: string
  currentRoute: NavigationState['routes'][number]
  /** The name of the focused screen: of the tab inside the tabs. */
  pageName: string
}

type Listener = (report: NavigationReport) => void

const listeners = new Set<Listener>()

/** Tells everybody who must know about every change of screen in the default interface. */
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
