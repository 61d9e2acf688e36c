import type { ReactNode } from 'react'

export const VerifyOtpResultProvider = ({ children }: { children?: ReactNode }) => children
