import { getMap, getString, removeItem, setMap, setString } from '@/core/data/store'
import { fetchWithDeadline } from '@/core/data/withDeadline'
import { settings } from '@/settings'
import { formatDate, type QuickCountCandidate, type QuickCountResult } from '@/uikit'

export type QuickCountData = ReturnType<typeof constructQuickAndRealCountData>

interface ElectionResult {
  quick_count: Count[]
  real_count: Count
  sponsorship: { mobile_image_url: string; redirect_url: string }
}

interface Count {
  survey_institution: string
  /** In percent, like `vote_count`. */
  total_votes_cast: number
  updated_at: string
  candidate_vote_acquisitions: Candidate[]
}

interface Candidate {
  name?: string | null
  vote_count?: number | null
  image_url?: string | null
  accent_color?: string | null
}

const LIFETIME = 300_000
const dataKey = `${settings.RELEASE_STAGE}_quick_count_${new Date().getFullYear()}`
const expiryKey = `${dataKey}_expired`

/**
 * Resolves to the counts of the election, or to null if they can't be fetched. They are cached on the phone for five
 * minutes.
 */
export async function loadQuickCount(): Promise<QuickCountData | null> {
  const stored = Date.now() <= Number(getString(expiryKey)) && getMap<QuickCountData>(dataKey)
  if (stored) return stored
  removeItem(dataKey)
  const fetched = await fetchQuickCount()
  if (setMap(dataKey, fetched)) setString(expiryKey, String(Date.now() + LIFETIME))
  return fetched
}

export async function fetchQuickCount(): Promise<QuickCountData | null> {
  const { RELEASE_STAGE, QUICK_COUNT_HOST, QUICK_COUNT_STAGING_HOST } = settings
  const host = RELEASE_STAGE === 'staging' ? QUICK_COUNT_STAGING_HOST : QUICK_COUNT_HOST
  try {
    const response = await fetchWithDeadline(`${host}/v1/election-result`)
    return constructQuickAndRealCountData(await response.json())
  } catch {
    return null
  }
}

export const constructQuickAndRealCountData = (response: ElectionResult) => ({
  data: {
    quickCount: response.quick_count.map(toQuickCountResult),
    realCount: toQuickCountResult(response.real_count),
  },
  banner: {
    alt: 'quick-count-banner',
    src: response.sponsorship.mobile_image_url,
    to: response.sponsorship.redirect_url,
  },
})

const toQuickCountResult = (count: Count): QuickCountResult => ({
  source: count.survey_institution,
  info: {
    completedPercentage: count.total_votes_cast,
    updatedAt: formatDate(count.updated_at, 'd MMM yyyy HH:mm', {
      withoutDistance: true,
      withTimeZoneSuffix: true,
    }),
  },
  statistics: count.candidate_vote_acquisitions.map(getVoteAcq),
})

const getVoteAcq = (candidate: Candidate): QuickCountCandidate => ({
  name: candidate.name ?? '',
  percentage: candidate.vote_count ?? 0,
  image: { alt: candidate.name ?? '', src: candidate.image_url ?? '' },
  color: candidate.accent_color ?? '',
})
