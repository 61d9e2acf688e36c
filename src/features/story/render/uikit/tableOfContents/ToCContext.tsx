import { createContext, type ReactNode, use, useState } from 'react'
import { PortalProvider, WhitePortal } from '@/uikit'

/** The name of the portal in which the sticky table of contents is rendered. */
export const TOC_PORTAL_ANCHOR = 'table-of-content'

interface ToCState {
  isSticky: boolean
  setIsSticky: (isSticky: boolean) => void
}

export const ToCContext = createContext<ToCState>({ isSticky: false, setIsSticky() {} })

export function ToCProvider({ children }: { children?: ReactNode }) {
  const [isSticky, setIsSticky] = useState(false)
  return (
    <ToCContext value={{ isSticky, setIsSticky }}>
      <PortalProvider>{children}</PortalProvider>
    </ToCContext>
  )
}

/** Not used by the app itself. */
export const ToCConsumer = ({ children }: { children: (state: ToCState) => ReactNode }) =>
  children(use(ToCContext))

export const ToCPortal = () => <WhitePortal name={TOC_PORTAL_ANCHOR} />
