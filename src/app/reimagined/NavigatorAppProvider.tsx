import type { ReactNode } from 'react'
import { ReactionTypesProvider } from '@/features/comments/ReactionTypesProvider'
import { BottomSheetProvider } from '@/navigation/BottomSheetProvider'
import { SearchFloatingPortal } from '@/navigation/SearchFloatingPortal'
import { PortalProvider } from '@/uikit2'

/** Every screen of the default interface has its own instance of these providers. */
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
