import { act, renderHook } from '@testing-library/react-native'
import * as ads from '@/platform/ads'
import { useLoadedAds, useVideoAdSlots } from './useVideoAds'

test('only an ad that loads before the reader reaches its position is shown, and all are destroyed on unmount', async () => {
  const resolveAds: ((ad: ads.LoadedNativeAd) => void)[] = []
  const load = jest
    .spyOn(ads, 'loadNativeAd')
    .mockImplementation(() => new Promise(resolve => resolveAds.push(resolve)))
  const { result, rerender, unmount } = renderHook(
    (index: number) => useLoadedAds(useVideoAdSlots(), index),
    { initialProps: 0 },
  )
  rerender(1)
  rerender(2)
  expect(load.mock.calls.map(([{ targeting }]) => targeting.position)).toEqual(['1', '2'])

  const destroy = jest.fn()
  await act(async () => {
    for (const resolveAd of resolveAds) resolveAd({ view: null, destroy })
  })
  expect([...result.current.keys()]).toEqual([5])
  await act(async () => unmount())
  expect(destroy).toHaveBeenCalledTimes(2)
})
