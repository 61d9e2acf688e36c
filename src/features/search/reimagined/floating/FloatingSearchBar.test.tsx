import { ApolloProvider } from '@apollo/client/react'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, TextInput } from 'react-native'
import { useReducedMotion } from 'react-native-reanimated'
import { appState } from '@/platform/appState'
import { backButton } from '@/platform/backButton'
import * as keyboard from '@/platform/keyboard'
import { mockClient } from '@/testing/mockClient'
import { FloatingSearchBar } from './FloatingSearchBar'

const mockNavigate = jest.fn()
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}))

jest.mock('react-native-reanimated', () => ({
  __esModule: true,
  ...jest.requireActual('react-native-reanimated'),
  useReducedMotion: jest.fn(),
}))

const onBlur = jest.fn()
const onSearch = jest.fn()
const field = () => screen.getByPlaceholderText('Cari informasi yang kamu butuhkan')
const advanceTime = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.clearAllMocks()
})

function renderSearchBar() {
  const { client, sent } = mockClient({
    searchAllTopicsV2: ({ query }) => ({
      SearchAllTopicsV2: {
        edges: query === 'xx' ? [] : [{ __typename: 'Topic', id: 't1', name: 'Kopi Gayo' }],
        cursorInfo: { __typename: 'CursorInfo', hasMore: false },
      },
    }),
  })
  render(
    <ApolloProvider client={client}>
      <FloatingSearchBar initialVisibility onBlur={onBlur} onSearch={onSearch} />
    </ApolloProvider>,
  )
  fireEvent(field(), 'focus')
  return () => sent.splice(0).map(({ variables }) => (variables as { query: string }).query)
}

test('topics are fetched after a pause in typing, from two letters on', async () => {
  const getQueries = renderSearchBar()
  fireEvent.changeText(field(), 'k')
  await advanceTime(400)
  fireEvent.changeText(field(), ' k')
  await advanceTime(400)
  expect(getQueries()).toEqual([])

  fireEvent.changeText(field(), 'ko')
  await advanceTime(200)
  fireEvent.changeText(field(), 'kop')
  await advanceTime(400)
  expect(getQueries()).toEqual(['kop'])
  expect(screen.getByText('Kopi Gayo')).toBeTruthy()

  fireEvent.changeText(field(), 'xx')
  await advanceTime(400)
  expect(getQueries()).toEqual(['xx'])
  expect(screen.queryByText('Kopi Gayo')).toBeNull()
})

test.each([
  ['changes its size with an animation', false, true],
  ['changes its size at once if the phone shows no animations', true, false],
])('the box with the topics %s', async (_name, isMotionReduced, isAnimated) => {
  jest.mocked(useReducedMotion).mockReturnValue(isMotionReduced)
  renderSearchBar()
  fireEvent.changeText(field(), 'kop')
  await advanceTime(400)
  const animated = screen.UNSAFE_root.findAll(({ props }) => props.layout)
  expect(animated.length > 0).toBe(isAnimated)
})

test('a press on a topic searches for its name', async () => {
  renderSearchBar()
  fireEvent.changeText(field(), 'kop')
  await advanceTime(400)
  fireEvent.press(screen.getByText('Kopi Gayo'))
  expect(mockNavigate).toHaveBeenCalledWith('SearchResult', { keyword: 'Kopi Gayo' })
  expect(onSearch).toHaveBeenCalledWith('Kopi Gayo')
})

test('a search contains the last letter, even if a busy phone has not rendered it yet', () => {
  renderSearchBar()
  act(() => {
    fireEvent.changeText(field(), 'kopi')
    fireEvent(field(), 'submitEditing', { nativeEvent: { text: 'kopi' } })
  })
  expect(mockNavigate).toHaveBeenCalledWith('SearchResult', { keyword: 'kopi' })
})

test('an empty keyword opens no results, and the field is cleared when it loses the focus', async () => {
  renderSearchBar()
  fireEvent(field(), 'submitEditing', { nativeEvent: { text: '' } })
  expect(mockNavigate).not.toHaveBeenCalled()
  expect(onSearch).toHaveBeenCalledWith('')

  fireEvent.changeText(field(), 'teh')
  fireEvent(field(), 'blur')
  await advanceTime(100)
  expect(onBlur).not.toHaveBeenCalled()
  await advanceTime(150)
  expect(onBlur).toHaveBeenCalledTimes(1)
  expect(field().props.value).toBe('')
})

test('a second press of the back button, right after the one that closes the keyboard, doesn’t leave the page', async () => {
  const leavePage = jest.fn(() => true)
  const unsubscribe = backButton.onPress(leavePage)
  renderSearchBar()
  fireEvent(field(), 'blur')
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(leavePage).not.toHaveBeenCalled()
  await advanceTime(250)
  DeviceEventEmitter.emit('hardwareBackPress')
  expect(leavePage).toHaveBeenCalledTimes(1)
  unsubscribe()
})

test('the bar still follows the keyboard down when the field has lost the focus', () => {
  renderSearchBar()
  fireEvent(field(), 'blur')
  expect(screen.UNSAFE_getByType(keyboard.KeyboardAvoidingPage).props.enabled).not.toBe(false)
})

test('the keyboard opens, even if the search sheet’s window closes after the bar has appeared', () => {
  const onFocus = jest.spyOn(appState, 'onFocus')
  const openKeyboard = jest.spyOn(keyboard, 'openKeyboard')
  renderSearchBar()
  const isFocused = jest.spyOn(screen.UNSAFE_getByType(TextInput).instance, 'isFocused')
  const focusWindow = () => {
    for (const [listener] of onFocus.mock.calls) listener()
  }

  isFocused.mockReturnValue(true)
  focusWindow()
  expect(openKeyboard).toHaveBeenCalledTimes(1)

  // The reader returns to the app, and the field has lost the focus with the keyboard.
  isFocused.mockReturnValue(false)
  focusWindow()
  expect(openKeyboard).toHaveBeenCalledTimes(1)
})

test('the field keeps the focus while the reader changes to another keyboard, but not when they close it', () => {
  const onKeyboardClose = jest.spyOn(keyboard, 'onKeyboardClose')
  renderSearchBar()
  const blur = jest.spyOn(screen.UNSAFE_getByType(TextInput).instance, 'blur')

  DeviceEventEmitter.emit('keyboardDidHide')
  expect(blur).not.toHaveBeenCalled()

  for (const [listener] of onKeyboardClose.mock.calls) listener()
  expect(blur).toHaveBeenCalledTimes(1)
})
