import { fireEvent, render, screen } from '@testing-library/react-native'
import { Gradient } from '@/platform/gradient'
import { CTACard } from './CTACard'
import { getPlaceholderCTACardValue } from './getPlaceholderCTACardValue'

const card = {
  title: 'Paket setahun',
  image: { src: '' },
  price: { finalPrice: 100_000, oldPrice: 0 },
  ctaButton: { text: 'Beli' },
}

test('a vertical card shows the price, a horizontal one does not, and without a variant nothing is rendered', () => {
  render(<CTACard {...card} variant="vertical" />)
  expect(screen.getByText('Rp100.000')).toBeTruthy()
  expect(screen.getByText('Rp0')).toBeTruthy()
  screen.rerender(<CTACard {...card} variant="horizontal" />)
  expect(screen.queryByText('Rp100.000')).toBeNull()
  screen.rerender(<CTACard {...card} />)
  expect(screen.toJSON()).toBeNull()
})

test.each([
  ['#abc', 'rgba(170, 187, 204, 1.0)'],
  ['gold', 'rgba(255, 255, 255, 1.0)'],
  ['', 'rgba(255, 255, 255, 1.0)'],
])('the picture fades into the card colour %j', (backgroundColor, color) => {
  render(<CTACard {...card} variant="vertical" customStyle={{ backgroundColor }} />)
  expect(screen.UNSAFE_getByType(Gradient).props.colors[0]).toBe(color)
})

test('a press on the button calls onClick, but not while the card is loading', () => {
  const press = jest.fn()
  const ctaButton = { text: 'Beli', url: '', onClick: press }
  render(<CTACard {...card} variant="horizontal" ctaButton={ctaButton} />)
  fireEvent.press(screen.getByText('Beli'))
  expect(press).toHaveBeenCalledTimes(1)
  screen.rerender(<CTACard {...getPlaceholderCTACardValue('horizontal')} ctaButton={ctaButton} />)
  fireEvent.press(screen.getByText('Memuat'))
  expect(press).toHaveBeenCalledTimes(1)
})
