import { fireEvent, render, screen } from '@testing-library/react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { Marquee } from './Marquee'

jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: jest.fn(),
}))

const title = 'Suara Pasar Sebelum Matahari'

test.each([
  ['scrolls', false, undefined],
  ['ends in an ellipsis for a reader who prefers reduced motion', true, 1],
])('a title that is too long %s', (_, isMotionReduced, numberOfLines) => {
  jest.mocked(useReducedMotion).mockReturnValue(isMotionReduced)
  render(
    <Marquee width={100} isScrolling>
      {title}
    </Marquee>,
  )
  const [measuredText] = screen.getAllByText(title, { includeHiddenElements: true })
  fireEvent(measuredText, 'layout', { nativeEvent: { layout: { width: 200 } } })
  expect(screen.getByText(title).props.numberOfLines).toBe(numberOfLines)
})
