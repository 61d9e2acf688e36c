import { createContext, use } from 'react'
import type { TNCConfigType } from '@/core/data/TNCConfigType'

export interface TNCOperations {
  showTNCModal: (type?: TNCConfigType) => void
  /** Resolves once the sheet has had its time to close. */
  hideTNCModal: (keepConfig?: boolean) => Promise<boolean>
}

export const TNCContext = createContext<TNCOperations>({
  showTNCModal() {},
  hideTNCModal: async () => true,
})

/** The app itself doesn't use it. */
export const useTNCModal = () => use(TNCContext)
