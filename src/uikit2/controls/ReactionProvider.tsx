import type { ReactNode } from 'react'
import { PortalProvider, WhitePortal } from '../primitives/portals'

export const reactionPortal = 'reaction'

/** Adds a layer on top of its children, in which each `ReactionButton` among them opens its picker. */
export function ReactionProvider({ children }: { children?: ReactNode }) {
  return (
    <PortalProvider>
      <WhitePortal name={reactionPortal} />
      {children}
    </PortalProvider>
  )
}
