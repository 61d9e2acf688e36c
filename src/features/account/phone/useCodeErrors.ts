import { useEffect, useEffectEvent, useState } from 'react'
import { useAlert } from '@/shell/alerts/first'
import { toErrorConfig } from '../describeMutationError'
import type { ErrorConfig } from '../getErrorConfig'

/**
 * `showFailure` shows the server's error for a code in a banner. For an inactive account it only sets
 * `showInactiveUserModal`, and the page shows `InactiveAccountModal`. The `rules` of the error disable parts of the
 * page until `clearError` is called.
 */
export function useCodeErrors() {
  const { message, triggerAlert } = useAlert()
  const [config, setConfig] = useState<ErrorConfig | null>(null)
  const clearError = () => setConfig(null)

  const show = useEffectEvent((newConfig: ErrorConfig) => {
    const { disableRequestOTP, disableVerifyOTP, showInactiveUserModal } = newConfig.rules
    if (message || showInactiveUserModal) return
    triggerAlert({
      message: newConfig.message,
      variant: 'danger',
      position: 'sticky',
      onClose: disableRequestOTP || disableVerifyOTP ? undefined : clearError,
    })
  })
  useEffect(() => {
    if (config) show(config)
  }, [config])

  return {
    rules: config?.rules ?? {},
    clearError,
    showFailure: (failure: unknown) => setConfig(toErrorConfig(failure)),
  }
}
