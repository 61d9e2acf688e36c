import type { ReactNode } from 'react'

export const AlertModalProvider = ({ children }: { children?: ReactNode }) => children
