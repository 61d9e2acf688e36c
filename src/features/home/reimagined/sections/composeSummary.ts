import type { Summary } from '@/core/data/types'
import { formatDate } from '@/uikit'

export interface ComposedSummary {
  /** Empty without a summary. */
  content: string
  type: 'markdown' | 'raw'
  /** Says how far the text is a machine's work, and of when it is. */
  summaryInfo: string
}

export interface SummaryOptions {
  /** The summary of a search result. */
  isSGE?: boolean
}

const noSummary: ComposedSummary = { content: '', type: 'raw', summaryInfo: '' }

/** What the editors have revised goes before what was generated. */
export function composeSummary(
  summary: Summary | null | undefined,
  { isSGE = false }: SummaryOptions = {},
): ComposedSummary {
  const { revisedSummaryDocument: revised, generatedSummaryDocument: generated } = summary ?? {}
  const document = revised ?? generated
  if (!summary || !document) return noSummary
  const notice = isSGE ? notices.search : revised ? notices.revised : notices.generated
  const date = revised ? summary.updatedAt : (summary.generatedAt ?? summary.updatedAt)
  return {
    content: document.document ?? '',
    type: document.type === 'MARKDOWN' ? 'markdown' : 'raw',
    summaryInfo: notice.replace(
      '[DATE]',
      formatDate(date, 'dd MMMM yyyy, HH:mm', { withoutDistance: true }),
    ),
  }
}

const notices = {
  generated:
    'Rangkuman ini dihasilkan sepenuhnya oleh AI. Baca artikel lengkapnya untuk verifikasi informasi. Terakhir diperbarui pada [DATE] WIB',
  revised:
    'Rangkuman ini dihasilkan dengan bantuan AI dan ditinjau oleh Tim Editorial lorvanta. Terakhir diperbarui pada [DATE] WIB',
  search:
    'Rangkuman hasil pencarian ini dihasilkan sepenuhnya oleh AI. Baca artikel lengkapnya untuk verifikasi informasi. Terakhir diperbarui pada [DATE] WIB',
}
