import { createContext, memo, type ReactNode, useContext } from 'react'
import {
  noPortals,
  usePortalContent,
  usePortals,
  useSendToPortal,
} from '@/uikit/core/portals/portalHooks'

/** Separate from the portals of `uikit`. */
const PortalContext = createContext(noPortals)

export const PortalProvider = memo(function PortalProvider({ children }: { children?: ReactNode }) {
  return <PortalContext value={usePortals()}>{children}</PortalContext>
})

/** Renders the children of the `BlackPortal` with the same name. Must be rendered before that `BlackPortal`. */
export const WhitePortal = memo(function WhitePortal({ name }: { name: string }) {
  return usePortalContent(name, useContext(PortalContext))
})

interface BlackPortalProps {
  name: string
  children?: ReactNode
}

/** Renders its children in place of the `WhitePortal` with the same name. */
export const BlackPortal = memo(function BlackPortal({ name, children }: BlackPortalProps) {
  useSendToPortal(name, useContext(PortalContext), children)
  return null
})
