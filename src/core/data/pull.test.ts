import { failedRefreshes, pull, watchPull } from './pull'
import { RouteNavigationService } from './RouteNavigationService'

test('a failed pull-to-refresh is reported once, and only while its page is open', () => {
  const { navigationRef } = RouteNavigationService
  const show = (key: string) =>
    jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key, name: 'Trending' })
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  const onFailure = jest.fn()
  failedRefreshes.on(onFailure)
  const pullWithTwoQueries = () => {
    const failures: (() => void)[] = []
    pull(() => failures.push(watchPull(), watchPull()))
    return () => failures.map(fail => fail())
  }

  show('list')
  watchPull()()
  expect(onFailure).not.toHaveBeenCalled()
  pullWithTwoQueries()()
  expect(onFailure).toHaveBeenCalledTimes(1)

  const failLate = pullWithTwoQueries()
  show('story')
  failLate()
  expect(onFailure).toHaveBeenCalledTimes(1)
})
