import { createContext, use } from 'react'
import type { TNCConfigType } from '@/core/data/TNCConfigType'

export interface TNCOperations {
  showTNCModal: (type?: TNCConfigType) => void
  /** Resolves when the sheet's closing animation has ended. */
  hideTNCModal: (keepConfig?: boolean) => Promise<boolean>
}

export const TNCContext = createContext<TNCOperations>({
  showTNCModal() {},
  hideTNCModal: async () => true,
})

/** Not used by the app itself. */
export const useTNCModal = () => use(TNCContext)
