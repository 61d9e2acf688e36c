import { createContext, type ReactNode, use } from 'react'
import { useLocalStorage } from '@/core/data/store'
import { FeatureFlagConstant, useFeature } from '../flags'

interface PromotionState {
  dismissed: boolean
}

type Promotion = [state: PromotionState | null, set: (state: PromotionState) => void]

const initialState: PromotionState = { dismissed: false }

const PromotionContext = createContext<Promotion>([initialState, () => {}])

export const usePromotion = () => use(PromotionContext)

/** Stores whether the reader has dismissed the floating promotion button, for all pages with this button. */
export function PromotionProvider({ children }: { children?: ReactNode }) {
  const isActive = useFeature().isActive(FeatureFlagConstant.PROMOTION_BUTTON_BANNER)
  const promotion = useLocalStorage('wa-floating-button', {
    initialValue: initialState,
    skip: !isActive,
  })
  return <PromotionContext value={promotion}>{children}</PromotionContext>
}
