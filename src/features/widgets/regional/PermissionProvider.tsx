import type { ReactNode } from 'react'

export const PermissionProvider = ({ children }: { children?: ReactNode }) => children
