import { type Campaign, composeCampaignRows } from './campaignRows'

const empty = { edges: [], loading: false, hasFailed: false }
const sections = {
  empty,
  loading: { ...empty, loading: true },
  failed: { ...empty, hasFailed: true },
  filled: { ...empty, edges: [{ id: '7' }, { id: '8' }] as Campaign[] },
}

test.each([
  ['empty', 'empty', ''],
  ['failed', 'failed', ''],
  ['failed', 'empty', 'banner header header'],
  ['empty', 'loading', 'banner header header'],
  ['empty', 'filled', 'banner header header 1 2'],
  ['filled', 'filled', 'banner header 2 3 load-more header 1 2'],
] as const)('active section %s, past section %s: %s', (active, past, expected) => {
  const rows = composeCampaignRows(sections[active], sections[past])
  expect(rows.map(row => (row.type === 'campaign' ? row.position : row.type)).join(' ')).toBe(
    expected,
  )
  expect(new Set(rows.map(({ id }) => id)).size).toBe(rows.length)
})
