/*
 * Hands its children back unchanged, with no context around them.
 */
import type { ReactNode } from 'react'

export const DisturbingImageContextProvider = ({ children }: { children?: ReactNode }) => children
