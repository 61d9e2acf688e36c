import type { ReactNode } from 'react'

export const AudioPlayerContextProvider = ({ children }: { children?: ReactNode }) => children
