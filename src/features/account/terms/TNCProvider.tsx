import type { ReactNode } from 'react'

export const TNCProvider = ({ children }: { children?: ReactNode }) => children
