import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Image as Picture } from 'expo-image'
import { ScrollView } from 'react-native'
import { Image } from '../../core/primitives/Image'
import { CarouselWrapper } from './CarouselWrapper'

test('a card out of view is rendered, but its picture loads only when the reader scrolls to it', () => {
  jest.useFakeTimers()
  const numbers = Array.from({ length: 10 }, (_, place) => String(place))
  render(
    <CarouselWrapper itemWidth={300}>
      {numbers.map(number => (
        <Image key={number} background={`https://cdn.test/${number}`} />
      ))}
    </CarouselWrapper>,
  )
  const list = screen.UNSAFE_getByType(ScrollView)
  const scroll = (x: number) =>
    fireEvent.scroll(list, {
      nativeEvent: {
        contentOffset: { x, y: 0 },
        contentSize: { width: 3080, height: 200 },
        layoutMeasurement: { width: 750, height: 200 },
      },
    })
  act(() => {
    fireEvent(list, 'layout', { nativeEvent: { layout: { width: 750, height: 200 } } })
    fireEvent(list, 'contentSizeChange', 900, 200)
  })
  act(() => jest.runAllTimers())
  const loaded = () => screen.UNSAFE_getAllByType(Picture).map(({ props }) => Boolean(props.source))
  expect(loaded().slice(0, 5)).toEqual([true, true, true, false, false])
  scroll(300)
  scroll(0)
  expect(loaded().slice(0, 5)).toEqual([true, true, true, true, false])
})
