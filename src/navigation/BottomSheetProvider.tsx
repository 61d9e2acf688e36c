import type { ReactNode } from 'react'
import { BottomSheetProvider as KitBottomSheetProvider } from '@/uikit2'
import { BottomSheetDismissOnNavigation } from './BottomSheetDismissOnNavigation'

/** Provides one bottom sheet to its children. The sheet closes when the reader leaves the screen. */
export const BottomSheetProvider = ({ children }: { children?: ReactNode }) => (
  <KitBottomSheetProvider>
    <BottomSheetDismissOnNavigation>{children}</BottomSheetDismissOnNavigation>
  </KitBottomSheetProvider>
)
