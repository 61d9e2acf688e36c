import type { ReactNode } from 'react'

export const PromotionProvider = ({ children }: { children?: ReactNode }) => children
