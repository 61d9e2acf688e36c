import type { ReactNode } from 'react'
import { PortalProvider, WhitePortal } from '../../core/portals/portals'

/** Where the bubbles of the tooltips below it are drawn. The destination must stand before its sources. */
export function TooltipProvider({ children }: { children?: ReactNode }) {
  return (
    <PortalProvider>
      <WhitePortal name="tooltip" />
      {children}
    </PortalProvider>
  )
}
