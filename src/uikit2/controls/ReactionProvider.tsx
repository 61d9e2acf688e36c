import type { ReactNode } from 'react'
import { PortalProvider, WhitePortal } from '../primitives/portals'

export const reactionPortal = 'reaction'

/** Adds a layer on top of its children. Every `ReactionButton` inside the provider opens its picker in this layer. */
export function ReactionProvider({ children }: { children?: ReactNode }) {
  return (
    <PortalProvider>
      <WhitePortal name={reactionPortal} />
      {children}
    </PortalProvider>
  )
}
