import type { ReactNode } from 'react'
import { PortalProvider, WhitePortal } from '../primitives/portals'

export const reactionPortal = 'reaction'

/** The layer over its children in which their reaction pickers open. */
export function ReactionProvider({ children }: { children?: ReactNode }) {
  return (
    <PortalProvider>
      <WhitePortal name={reactionPortal} />
      {children}
    </PortalProvider>
  )
}
