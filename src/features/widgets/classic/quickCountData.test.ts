import { fakeFetch } from '@/testing/fakeFetch'
import { loadQuickCount } from './quickCountData'

const count = {
  survey_institution: 'Komisi',
  total_votes_cast: 61.4,
  updated_at: '2026-02-14T07:05:00Z',
  candidate_vote_acquisitions: [{ name: null }],
}
const result = { quick_count: [], real_count: count, sponsorship: {} }

afterEach(() => jest.useRealTimers())

test('the counts are stored for five minutes, and a failure isn’t stored', async () => {
  jest.useFakeTimers()
  let body: unknown = result
  const requests = fakeFetch(() => ({ body }))
  const counts = await loadQuickCount()
  expect(counts?.data.realCount).toEqual({
    source: 'Komisi',
    info: { completedPercentage: 61.4, updatedAt: '14 Feb 2026 14:05 WIB' },
    statistics: [{ name: '', percentage: 0, image: { alt: '', src: '' }, color: '' }],
  })

  jest.advanceTimersByTime(299_000)
  expect(await loadQuickCount()).toEqual(counts)
  expect(requests).toHaveLength(1)

  jest.advanceTimersByTime(2000)
  body = { real_count: count }
  expect(await loadQuickCount()).toBeNull()
  body = result
  expect(await loadQuickCount()).toEqual(counts)
})
