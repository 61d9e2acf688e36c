import { render, screen } from '@testing-library/react-native'
import { Avatar } from './Avatar'

test.each([
  ['Sari', 'S'],
  ['😀 Budi', '😀'],
  ['', 'U'],
])('without a picture %j shows %s', (name, letter) => {
  render(<Avatar name={name} />)
  expect(screen.getByText(letter)).toBeTruthy()
})
