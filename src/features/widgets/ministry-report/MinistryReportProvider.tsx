import { type ReactNode, useState } from 'react'
import {
  type MinistryReportAction,
  MinistryReportContext,
  noReports,
} from './MinistryReportContext'
import { runReportAction } from './runReportAction'

/** Stores the responses of the ministry report service while the app runs. */
export function MinistryReportProvider({ children }: { children?: ReactNode }) {
  const [state, setState] = useState(noReports)
  const dispatch = (action: MinistryReportAction) => runReportAction(action, state, setState)
  return <MinistryReportContext value={{ state, dispatch }}>{children}</MinistryReportContext>
}
