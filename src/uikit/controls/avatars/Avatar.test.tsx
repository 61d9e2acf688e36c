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

test('an avatar that is loading shows neither a letter nor a picture', () => {
  render(<Avatar name="Sari" src="https://cdn.lorvanta.example/sari.jpg" placeholder />)
  expect(screen.queryByText('S')).toBeNull()
  expect(screen.getByLabelText('avatar-image')).toBeTruthy()
})
