import type { ReactNode } from 'react'

export const SnapContextProvider = ({ children }: { children?: ReactNode }) => children
