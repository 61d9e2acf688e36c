import { failedRefreshes, runPullToRefresh, watchPullToRefresh } from './pullToRefresh'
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
    runPullToRefresh(() => failures.push(watchPullToRefresh(), watchPullToRefresh()))
    return () => failures.map(fail => fail())
  }

  show('list')
  watchPullToRefresh()()
  expect(onFailure).not.toHaveBeenCalled()
  pullWithTwoQueries()()
  expect(onFailure).toHaveBeenCalledTimes(1)

  const failLate = pullWithTwoQueries()
  show('story')
  failLate()
  expect(onFailure).toHaveBeenCalledTimes(1)
})
