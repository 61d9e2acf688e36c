import { renderHook } from '@testing-library/react-native'
import { useScrollToTopAfterRefetch } from './useScrollToTopAfterRefetch'

test.each([
  ['is scrolled to the top', [3000, 3060, 1200, 500], true],
  ['who has scrolled down again isn’t', [3000, 400, 0, 150, 300], false],
])('after a refetch a reader on the way to the top %s', (_name, offsets, isScrolledToTop) => {
  const scrollToIndex = jest.fn()
  const list = { current: { scrollToIndex, scrollToOffset() {} } }
  const { result, rerender } = renderHook(
    (loading: boolean) => useScrollToTopAfterRefetch(list, loading),
    { initialProps: true },
  )
  result.current.setScrollsToTop(true)
  for (const y of offsets) {
    result.current.handleScroll({ nativeEvent: { contentOffset: { y } } } as never)
  }
  rerender(false)
  expect(scrollToIndex).toHaveBeenCalledTimes(isScrolledToTop ? 1 : 0)
})
