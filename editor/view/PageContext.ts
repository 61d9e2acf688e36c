import { createContext, use, useSyncExternalStore } from 'react'
import type { Session } from '../session'

export const PageContext = createContext<Session | null>(null)

export function usePage() {
  const session = use(PageContext)
  if (!session) throw new Error('The editor page has no session')
  return { session, ...useSyncExternalStore(session.subscribe, session.getState) }
}
