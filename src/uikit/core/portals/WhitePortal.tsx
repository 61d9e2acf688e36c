import { memo, type ReactNode, useContext, useEffect, useState } from 'react'
import { PortalContext } from './PortalProvider'

/** Draws here what the `BlackPortal` of the same name holds. */
export const WhitePortal = memo(function WhitePortal({ name }: { name: string }) {
  const [content, setContent] = useState<ReactNode>(null)
  const { registerPortalDestinationCallback } = useContext(PortalContext)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a destination registers once and keeps its first name
  useEffect(() => {
    registerPortalDestinationCallback(name, setContent)
  }, [])
  return content || null
})
