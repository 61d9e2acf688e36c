import { createContext, type ReactNode, use, useMemo, useState } from 'react'
import type { VerifyOTP } from '@/core/data/types'

export type VerifyOtpResult = VerifyOTP['VerifyOTP']

interface Holder {
  /** The accounts of a number whose code was right, and the token that proves it. */
  verifyOtpResult: VerifyOtpResult | null
  setVerifyOtpResult: (result: VerifyOtpResult | null) => void
}

const HolderContext = createContext<Holder>({ verifyOtpResult: null, setVerifyOtpResult() {} })

export const useVerifyOtpResult = () => use(HolderContext)

/** Carries the outcome from the page of the code to the page of the account, which replaces it. */
export function VerifyOtpResultProvider({ children }: { children?: ReactNode }) {
  const [verifyOtpResult, setVerifyOtpResult] = useState<VerifyOtpResult | null>(null)
  const holder = useMemo(() => ({ verifyOtpResult, setVerifyOtpResult }), [verifyOtpResult])
  return <HolderContext value={holder}>{children}</HolderContext>
}
