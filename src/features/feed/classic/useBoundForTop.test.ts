import { renderHook } from '@testing-library/react-native'
import { useBoundForTop } from './useBoundForTop'

test.each([
  ['on the way to the top is brought there', [3000, 3060, 1200, 500], true],
  ['who has scrolled down again stays there', [3000, 400, 0, 150, 300], false],
])('while a list is being renewed, a reader %s', (_name, places, isBrought) => {
  const scrollToIndex = jest.fn()
  const list = { current: { scrollToIndex, scrollToOffset() {} } }
  const { result, rerender } = renderHook((loading: boolean) => useBoundForTop(list, loading), {
    initialProps: true,
  })
  result.current.setBoundForTop(true)
  for (const y of places) {
    result.current.followReader({ nativeEvent: { contentOffset: { y } } } as never)
  }
  rerender(false)
  expect(scrollToIndex).toHaveBeenCalledTimes(isBrought ? 1 : 0)
})
