import { memo, type ReactNode, useContext, useEffect } from 'react'
import { PortalContext } from './PortalProvider'

interface BlackPortalProps {
  name: string
  children?: ReactNode
}

/** Draws its children in the place of the `WhitePortal` of the same name. */
export const BlackPortal = memo(function BlackPortal({ name, children }: BlackPortalProps) {
  const portals = useContext(PortalContext)
  useEffect(() => {
    portals.registerSourcePortal(name, children)
    return () => portals.registerSourcePortal(name, null)
  }, [portals, name, children])
  return null
})
