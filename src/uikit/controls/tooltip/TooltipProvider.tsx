import type { ReactNode } from 'react'
import { PortalProvider, WhitePortal } from '../../core/portals/portals'

/**
 * Renders the bubbles of all tooltips inside it. The `WhitePortal` has to be rendered before the `BlackPortal` of each
 * tooltip.
 */
export function TooltipProvider({ children }: { children?: ReactNode }) {
  return (
    <PortalProvider>
      <WhitePortal name="tooltip" />
      {children}
    </PortalProvider>
  )
}
