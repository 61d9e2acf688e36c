import { failedRefreshes, pull, watchPull } from './pull'
import { RouteNavigationService } from './RouteNavigationService'

test('a failed pull is told once, and only on its own page', () => {
  const { navigationRef } = RouteNavigationService
  const show = (key: string) =>
    jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key, name: 'Trending' })
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  const told = jest.fn()
  failedRefreshes.on(told)
  const readTwice = () => {
    const failures: (() => void)[] = []
    pull(() => failures.push(watchPull(), watchPull()))
    return () => failures.map(fail => fail())
  }

  show('list')
  watchPull()()
  expect(told).not.toHaveBeenCalled()
  readTwice()()
  expect(told).toHaveBeenCalledTimes(1)

  const failLate = readTwice()
  show('story')
  failLate()
  expect(told).toHaveBeenCalledTimes(1)
})
