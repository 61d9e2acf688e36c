import type { ReactNode } from 'react'
import { ReactionTypesProvider } from '@/features/comments/ReactionTypesProvider'
import { BottomSheetProvider } from '@/navigation/BottomSheetProvider'
import { SearchFloatingPortal } from '@/navigation/SearchFloatingPortal'
import { PortalProvider } from '@/uikit2'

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
