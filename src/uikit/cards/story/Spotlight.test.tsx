import { fireEvent, render, screen } from '@testing-library/react-native'
import { Spotlight } from './Spotlight'

const day = 24 * 60 * 60 * 1000

test.each([
  [undefined, true],
  [null, true],
  ['kelak', true],
  [Date.now() + day, true],
  [Date.now() - day, false],
])('with the end %s it is shown: %s', (endAt, isShown) => {
  render(<Spotlight description="Mitra" endAt={endAt} />)
  expect(screen.queryByText('Mitra') !== null).toBe(isShown)
})

test('hands the address of a pressed logo to the caller, who opens it', () => {
  const open = jest.fn()
  const logos = [{ label: 'Satu', url: 'https://satu.test' }, { label: 'Dua' }]
  render(<Spotlight description="Mitra" logos={logos} onClickBadge={open} />)
  fireEvent.press(screen.getByText('Satu'))
  fireEvent.press(screen.getByText('Dua'))
  expect(open.mock.calls).toEqual([['Satu', 'https://satu.test']])
})
