import { createContext, type ReactNode, type RefObject, useContext, useRef } from 'react'
import {
  DynamicBottomSheetModal,
  type DynamicBottomSheetModalProps,
  type SheetController,
} from './DynamicBottomSheetModal'

interface BottomSheetContextValue {
  /** Null outside a provider. */
  bottomSheetRef: RefObject<SheetController | null> | null
}

export const BottomSheetContext = createContext<BottomSheetContextValue>({ bottomSheetRef: null })

export interface BottomSheetProviderProps extends Omit<DynamicBottomSheetModalProps, 'ref'> {
  children?: ReactNode
}

/** Provides one bottom sheet, which all its children share. */
export function BottomSheetProvider({ children, ...styles }: BottomSheetProviderProps) {
  const bottomSheetRef = useRef<SheetController>(null)
  return (
    <BottomSheetContext value={{ bottomSheetRef }}>
      <DynamicBottomSheetModal ref={bottomSheetRef} {...styles} />
      {children}
    </BottomSheetContext>
  )
}

export function useBottomSheetContext() {
  return useContext(BottomSheetContext)
}
