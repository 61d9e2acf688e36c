import type { Summary } from '@/core/data/types'
import { type ComposedSummary, composeSummary, type SummaryOptions } from './composeSummary'

interface Input {
  brief?: Summary | null
  overview?: Summary | null
  options?: SummaryOptions
}

/** Joins the short and the long summary of a record into one text. If one of them is missing, returns the other one. */
export function useGetSummary({ brief, overview, options }: Input): ComposedSummary {
  if (!brief || !overview) return composeSummary(brief ?? overview, options)
  const texts = [brief, overview].map(summary => composeSummary(summary, options).content)
  return { content: texts.join('\n'), type: 'markdown', summaryInfo: '' }
}
