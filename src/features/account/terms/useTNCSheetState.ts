import { useState } from 'react'
import { TNCConfigType } from '@/core/data/TNCConfigType'
import type { TNCOperations } from './TNCContext'

export enum TNCModalState {
  TNC_CONFIRMATION = 0,
  TNC_REJECT_CONFIRMATION = 1,
}

export interface TNCSheetState {
  visible: TNCModalState | null
  /** Stays set while the sheet closes, so that it keeps its content. */
  type: TNCConfigType | null
}

export interface TNCSheetOperations extends TNCOperations {
  /** Closes the terms and asks whether the reader really postpones them. */
  askToPostpone: () => void
}

const CLOSING_TIME = 500

/**
 * Which sheet is open: the terms, or the question whether the reader really postpones them. `askToPostpone` waits until
 * the first sheet has closed before it opens the second one, because a modal can't open while another one closes.
 */
export function useTNCSheetState() {
  const [state, setState] = useState<TNCSheetState>({ visible: null, type: null })
  const [operations] = useState((): TNCSheetOperations => {
    // Ignores the change if `showTNCModal` was called while the sheet was closing.
    const changeUnlessShown = (change: Partial<TNCSheetState>) =>
      setState(now => (now.visible === null ? { ...now, ...change } : now))
    const hideTNCModal = async (keepConfig = false) => {
      setState(now => ({ ...now, visible: null }))
      await new Promise(resolve => setTimeout(resolve, CLOSING_TIME))
      if (!keepConfig) changeUnlessShown({ type: null })
      return true
    }
    return {
      hideTNCModal,
      showTNCModal: (type = TNCConfigType.NEED_APPROVAL) =>
        setState(now =>
          now.visible === TNCModalState.TNC_CONFIRMATION
            ? now
            : { visible: TNCModalState.TNC_CONFIRMATION, type },
        ),
      askToPostpone: () =>
        hideTNCModal(true).then(() =>
          changeUnlessShown({ visible: TNCModalState.TNC_REJECT_CONFIRMATION }),
        ),
    }
  })
  return [state, operations] as const
}
