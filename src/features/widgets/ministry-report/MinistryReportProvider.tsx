import type { ReactNode } from 'react'

export const MinistryReportProvider = ({ children }: { children?: ReactNode }) => children
