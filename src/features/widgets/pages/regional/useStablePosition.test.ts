import { renderHook } from '@testing-library/react-native'
import { useStablePosition } from './useStablePosition'

test('a new position in the same place is ignored, and one in another town isn’t', () => {
  const createPosition = (latitude: string, longitude: string) => ({
    latitude,
    longitude,
    province: '',
  })
  const jakarta = createPosition('-6.2', '106.8166')
  const bandung = createPosition('-6.9', '107.6')
  const { result, rerender } = renderHook(useStablePosition, { initialProps: jakarta })
  rerender(createPosition('-6.20003', '106.81658'))
  expect(result.current).toBe(jakarta)
  rerender(bandung)
  expect(result.current).toBe(bandung)
})
