import { createContext, type ReactNode, use, useState } from 'react'
import { lazyComponent } from '@/navigation/lazyComponent'
import type { AlertModalConfig } from './AlertModal'

const AlertModal = lazyComponent(async () => (await import('./AlertModal')).AlertModal)

const AlertModalContext = createContext({
  triggerAlertModal(_config?: AlertModalConfig) {},
  clearAlertModal() {},
})

export const useAlertModal = () => use(AlertModalContext)

/** Renders a modal above the navigator, so that it stays open during a navigation and a logout. */
export function AlertModalProvider({ children }: { children?: ReactNode }) {
  const [config, setConfig] = useState<AlertModalConfig>()
  const [operations] = useState(() => ({
    triggerAlertModal: (next?: AlertModalConfig) => setConfig(next),
    clearAlertModal: () => setConfig(undefined),
  }))
  return (
    <AlertModalContext value={operations}>
      {children}
      {config && <AlertModal config={config} onClose={operations.clearAlertModal} />}
    </AlertModalContext>
  )
}
