import { createContext, type ReactNode, use, useMemo, useState } from 'react'
import type { VerifyOTP } from '@/core/data/types'

export type VerifyOtpResult = VerifyOTP['VerifyOTP']

interface VerifyOtpResultState {
  /** The accounts of a phone number whose code was verified, and the token that proves the verification. */
  verifyOtpResult: VerifyOtpResult | null
  setVerifyOtpResult: (result: VerifyOtpResult | null) => void
}

const VerifyOtpResultContext = createContext<VerifyOtpResultState>({
  verifyOtpResult: null,
  setVerifyOtpResult() {},
})

export const useVerifyOtpResult = () => use(VerifyOtpResultContext)

/**
 * Passes the result from `PhoneNumberVerifyOtpPage` to `PhoneNumberRegisterProfilePage`. The second page replaces the
 * first one in the stack.
 */
export function VerifyOtpResultProvider({ children }: { children?: ReactNode }) {
  const [verifyOtpResult, setVerifyOtpResult] = useState<VerifyOtpResult | null>(null)
  const state = useMemo(() => ({ verifyOtpResult, setVerifyOtpResult }), [verifyOtpResult])
  return <VerifyOtpResultContext value={state}>{children}</VerifyOtpResultContext>
}
