import { createContext, memo, type ReactNode, useRef } from 'react'

type Deliver = (content: ReactNode) => void

interface Portals {
  registerSourcePortal: (name: string, content: ReactNode) => void
  registerPortalDestinationCallback: (name: string, callback: Deliver) => void
}

export const PortalContext = createContext<Portals>({
  registerSourcePortal() {},
  registerPortalDestinationCallback() {},
})

/** Where sources and destinations of the same name meet. */
export const PortalProvider = memo(function PortalProvider({ children }: { children?: ReactNode }) {
  'use no memo'
  const destinations = useRef(new Map<string, Deliver>())
  // A new value on every draw makes the sources send again, also to destinations that came late.
  const portals: Portals = {
    registerSourcePortal: (name, content) => destinations.current.get(name)?.(content),
    registerPortalDestinationCallback: (name, callback) => destinations.current.set(name, callback),
  }
  return <PortalContext value={portals}>{children}</PortalContext>
})
