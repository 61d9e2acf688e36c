import { type ReactNode, useState } from 'react'
import {
  type MinistryReportAction,
  MinistryReportContext,
  noReports,
} from './MinistryReportContext'
import { runReportAction } from './runReportAction'

/** Keeps the replies of the ministry report service for as long as the app runs. */
export function MinistryReportProvider({ children }: { children?: ReactNode }) {
  const [state, setState] = useState(noReports)
  const dispatch = (action: MinistryReportAction) => runReportAction(action, state, setState)
  return <MinistryReportContext value={{ state, dispatch }}>{children}</MinistryReportContext>
}
