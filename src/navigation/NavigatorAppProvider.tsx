import type { ReactNode } from 'react'
import { ReactionTypesProvider } from '@/features/comments/ReactionTypesProvider'
import { PortalProvider } from '@/uikit2'
import { BottomSheetProvider } from './BottomSheetProvider'
import { SearchFloatingPortal } from './SearchFloatingPortal'

/** What every screen of the default interface has to itself. */
export const NavigatorAppProvider = ({ children }: { children?: ReactNode }) => (
  <BottomSheetProvider>
    <PortalProvider>
      <ReactionTypesProvider>
        <SearchFloatingPortal />
        {children}
      </ReactionTypesProvider>
    </PortalProvider>
  </BottomSheetProvider>
)
