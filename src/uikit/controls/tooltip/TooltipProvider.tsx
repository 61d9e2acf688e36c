import type { ReactNode } from 'react'
import { PortalProvider, WhitePortal } from '../../core/portals/portals'

/** Renders the bubbles of all tooltips inside it. The `WhitePortal` has to be rendered before their `BlackPortal`s. */
export function TooltipProvider({ children }: { children?: ReactNode }) {
  return (
    <PortalProvider>
      <WhitePortal name="tooltip" />
      {children}
    </PortalProvider>
  )
}
