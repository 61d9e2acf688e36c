import type { ReactNode } from 'react'
import { BottomSheetProvider as KitBottomSheetProvider } from '@/uikit2'
import { BottomSheetDismissOnNavigation } from './BottomSheetDismissOnNavigation'

/** One bottom sheet for what lies below, which closes when the reader leaves the screen. */
export const BottomSheetProvider = ({ children }: { children?: ReactNode }) => (
  <KitBottomSheetProvider>
    <BottomSheetDismissOnNavigation>{children}</BottomSheetDismissOnNavigation>
  </KitBottomSheetProvider>
)
