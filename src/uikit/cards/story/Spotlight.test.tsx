import { fireEvent, render, screen } from '@testing-library/react-native'
import { Spotlight } from './Spotlight'

const day = 24 * 60 * 60 * 1000

test.each([
  [undefined, true],
  [null, true],
  ['kelak', true],
  [Date.now() + day, true],
  [Date.now() - day, false],
])('with endAt %s it is shown: %s', (endAt, isShown) => {
  render(<Spotlight description="Mitra" endAt={endAt} />)
  expect(screen.queryByText('Mitra') !== null).toBe(isShown)
})

test('calls onClickBadge with the address of the pressed logo', () => {
  const open = jest.fn()
  const logos = [{ label: 'Satu', url: 'https://satu.test' }, { label: 'Dua' }]
  render(<Spotlight description="Mitra" logos={logos} onClickBadge={open} />)
  fireEvent.press(screen.getByText('Satu'))
  fireEvent.press(screen.getByText('Dua'))
  expect(open.mock.calls).toEqual([['Satu', 'https://satu.test']])
})
