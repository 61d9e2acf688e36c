import { createContext, type ReactNode, useContext, useEffect, useState } from 'react'

type Deliver = (content: ReactNode) => void

interface Portals {
  registerPortalDestinationCallback(name: string, callback: Deliver): void
  registerSourcePortal(name: string, content: ReactNode): void
}

const PortalContext = createContext<Portals>({
  registerPortalDestinationCallback() {},
  registerSourcePortal() {},
})

/** Sources and destinations below meet here by name. */
export function PortalProvider({ children }: { children?: ReactNode }) {
  const [portals] = useState(createPortals)
  return <PortalContext value={portals}>{children}</PortalContext>
}

/** The place where the content of the sources named alike is drawn. Must be drawn before them. */
export function WhitePortal({ name }: { name: string }) {
  const portals = useContext(PortalContext)
  const [registeredName] = useState(name)
  const [content, setContent] = useState<ReactNode>(null)

  useEffect(() => {
    portals.registerPortalDestinationCallback(registeredName, setContent)
  }, [portals, registeredName])

  return content
}

/** Draws its children at the destination of its name, and nothing in its own place. */
export function BlackPortal({ name, children }: { name: string; children?: ReactNode }) {
  const portals = useContext(PortalContext)

  useEffect(() => {
    portals.registerSourcePortal(name, children)
    return () => portals.registerSourcePortal(name, null)
  }, [portals, name, children])

  return null
}

PortalProvider.displayName = 'PortalProvider'
WhitePortal.displayName = 'WhitePortal'
BlackPortal.displayName = 'BlackPortal'

function createPortals(): Portals {
  const destinations = new Map<string, Deliver>()
  return {
    registerPortalDestinationCallback: (name, callback) => destinations.set(name, callback),
    // Content without a destination is dropped: a destination that comes later starts empty.
    registerSourcePortal: (name, content) => destinations.get(name)?.(content),
  }
}
