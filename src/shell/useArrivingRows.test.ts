import { renderHook } from '@testing-library/react-native'
import { useArrivingRows } from './useArrivingRows'

it.each([
  ['the rows of the next page one render later', 'ab', 'abcde', ['ab …', 'abcde']],
  ['the rows of the first page one render later', '', 'ab', [' …', 'ab']],
  ['other rows at once', 'ab', 'cde', ['cde']],
  ['fewer rows at once', 'abc', 'ab', ['ab']],
])('shows %s', (_name, before, after, steps) => {
  const renders = new Set<string>()
  const { rerender } = renderHook(
    (rows: string[]) => {
      const { shown, isArriving } = useArrivingRows(rows)
      renders.add(shown.join('') + (isArriving ? ' …' : ''))
    },
    { initialProps: [...before] },
  )
  expect([...renders]).toEqual([before])

  renders.clear()
  rerender([...after])
  expect([...renders]).toEqual(steps)
})
