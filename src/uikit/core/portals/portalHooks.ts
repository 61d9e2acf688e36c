import { type ReactNode, useEffect, useRef, useState } from 'react'

type ContentListener = (content: ReactNode) => void

/**
 * Connects the sources (`BlackPortal`) of one provider with its destinations (`WhitePortal`) by name. Each kit has a
 * context of its own for this.
 */
export interface Portals {
  registerSourcePortal: (name: string, content: ReactNode) => void
  registerPortalDestinationCallback: (name: string, callback: ContentListener) => void
}

/** The default without a provider: nothing is rendered in the destinations. */
export const noPortals: Portals = {
  registerSourcePortal() {},
  registerPortalDestinationCallback() {},
}

export function usePortals(): Portals {
  'use no memo'
  const destinations = useRef(new Map<string, ContentListener>())
  // A new object at each render, so that each `BlackPortal` sends its children again. A `WhitePortal` that has mounted
  // later would otherwise stay empty.
  return {
    registerSourcePortal: (name, content) => destinations.current.get(name)?.(content),
    registerPortalDestinationCallback: (name, callback) => destinations.current.set(name, callback),
  }
}

/** Returns the children of the `BlackPortal` with this name. */
export function usePortalContent(name: string, portals: Portals): ReactNode {
  const [content, setContent] = useState<ReactNode>(null)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a destination registers once and keeps its first name
  useEffect(() => {
    portals.registerPortalDestinationCallback(name, setContent)
  }, [])
  return content || null
}

export function useSendToPortal(name: string, portals: Portals, content: ReactNode) {
  useEffect(() => {
    portals.registerSourcePortal(name, content)
    return () => portals.registerSourcePortal(name, null)
  }, [portals, name, content])
}
