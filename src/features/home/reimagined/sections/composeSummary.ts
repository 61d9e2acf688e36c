import type { Summary } from '@/core/data/types'
import { formatDate } from '@/uikit'

export interface ComposedSummary {
  /** An empty text if there is no summary. */
  content: string
  type: 'markdown' | 'raw'
  /** A note that says whether editors have reviewed the generated text, and when it was last updated. */
  summaryInfo: string
}

export interface SummaryOptions {
  /** Set for the summary of search results. */
  isSGE?: boolean
}

const noSummary: ComposedSummary = { content: '', type: 'raw', summaryInfo: '' }

/** The text that editors have revised, or else the generated one. */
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
