import { act, render, screen } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import { CommentEditor, NewsCardSnapgramContainer } from '@/uikit'

// A phone measures a view before it shows it. `onLayout` comes later, and never in these tests.
const measure: View['measure'] = callback => callback(0, 0, 138, 40, 0, 0)
beforeEach(() => {
  Object.assign(View.prototype, { measure: jest.fn(measure) })
})

test('a carousel has its cards from the first frame on, so the rows below it do not jump', () => {
  render(
    <NewsCardSnapgramContainer>
      <Text>Gempa Teluk Biru</Text>
    </NewsCardSnapgramContainer>,
  )
  expect(screen.getByText('Gempa Teluk Biru')).toBeTruthy()
})

test('a narrow comment field has its short placeholder from the first frame on', async () => {
  render(<CommentEditor />)
  expect(screen.getByPlaceholderText('Tulis...')).toBeTruthy()
  await act(async () => {})
})
