import { type ReactNode, useEffect, useRef, useState } from 'react'

type Deliver = (content: ReactNode) => void

/** Where the sources and destinations of one provider meet by name. Each kit has a context for it. */
export interface Portals {
  registerSourcePortal: (name: string, content: ReactNode) => void
  registerPortalDestinationCallback: (name: string, callback: Deliver) => void
}

/** Without a provider nothing arrives. */
export const noPortals: Portals = {
  registerSourcePortal() {},
  registerPortalDestinationCallback() {},
}

export function usePortals(): Portals {
  'use no memo'
  const destinations = useRef(new Map<string, Deliver>())
  // A new value on every draw makes the sources send again, also to destinations that came late.
  return {
    registerSourcePortal: (name, content) => destinations.current.get(name)?.(content),
    registerPortalDestinationCallback: (name, callback) => destinations.current.set(name, callback),
  }
}

/** What the source of the same name holds. */
export function useContentFor(name: string, portals: Portals): ReactNode {
  const [content, setContent] = useState<ReactNode>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a destination registers once and keeps its first name
  useEffect(() => {
    portals.registerPortalDestinationCallback(name, setContent)
  }, [])
  return content || null
}

export function useSendTo(name: string, portals: Portals, content: ReactNode) {
  useEffect(() => {
    portals.registerSourcePortal(name, content)
    return () => portals.registerSourcePortal(name, null)
  }, [portals, name, content])
}
