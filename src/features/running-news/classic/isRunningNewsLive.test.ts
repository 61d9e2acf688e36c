import { isRunningNewsLive } from './isRunningNewsLive'

const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString()
const pinned = { category: 'RUNNING_NEWS', isPinned: true, lastStoryAddedAt: null } as const

test.each([
  ['updated just under three hours ago', { updatedAt: ago(179) }, true],
  ['updated three hours ago', { updatedAt: ago(180) }, false],
  ['a little ahead of the phone’s clock', { updatedAt: ago(-30) }, true],
  ['hours ahead of it', { updatedAt: ago(-120) }, false],
  ['that isn’t pinned', { updatedAt: ago(1), isPinned: false }, false],
  ['of premium stories', { updatedAt: ago(1), category: 'LORVANTAPLUS' }, false],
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
