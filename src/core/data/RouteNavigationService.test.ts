import { RouteNavigationService } from './RouteNavigationService'

test('callers get the navigator on the first tick after it is ready', async () => {
  jest.useFakeTimers()
  const isReady = jest.spyOn(RouteNavigationService.navigationRef, 'isReady').mockReturnValue(false)
  const resolved = jest.fn()
  void RouteNavigationService.getNavigationRef().then(resolved)
  void RouteNavigationService.getNavigationRef().then(resolved)
  await jest.advanceTimersByTimeAsync(1100)
  isReady.mockReturnValue(true)
  await jest.advanceTimersByTimeAsync(800)
  expect(resolved).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(100)
  expect(resolved.mock.calls).toEqual(Array(2).fill([RouteNavigationService.navigationRef]))
  expect(jest.getTimerCount()).toBe(0)
  await expect(RouteNavigationService.getNavigationRef()).resolves.toBeDefined()
  expect(jest.getTimerCount()).toBe(0)
})
