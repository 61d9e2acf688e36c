import { isRunningNewsLive } from './isRunningNewsLive'

const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString()
const pinned = { category: 'RUNNING_NEWS', isPinned: true, lastStoryAddedAt: null } as const

test.each([
  ['updated just under three hours ago is live', { updatedAt: ago(179) }, true],
  ['updated three hours ago isn’t live', { updatedAt: ago(180) }, false],
  ['updated a little ahead of the phone’s clock is live', { updatedAt: ago(-30) }, true],
  ['updated hours ahead of the phone’s clock isn’t live', { updatedAt: ago(-120) }, false],
  ['that isn’t pinned isn’t live', { updatedAt: ago(1), isPinned: false }, false],
  ['of premium stories isn’t live', { updatedAt: ago(1), category: 'LORVANTAPLUS' }, false],
] as const)('a thread %s', (_, thread, isLive) => {
  expect(isRunningNewsLive({ ...pinned, ...thread })).toEqual([isLive, thread.updatedAt])
})

test('the time of the last update is the later of the last edit and the last story', () => {
  const [early, late] = [ago(600), ago(60)]
  const live = (updatedAt: string, lastStoryAddedAt: string) =>
    isRunningNewsLive({ ...pinned, updatedAt, lastStoryAddedAt })
  expect(live(early, late)).toEqual([true, late])
  expect(live(late, early)).toEqual([true, late])
})
