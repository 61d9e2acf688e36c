import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { openSheets } from '@/platform/bottomSheet'
import { BottomSheetProvider, useBottomSheetContext } from './BottomSheetProvider'
import type { SheetController } from './DynamicBottomSheetModal'

let sheet: SheetController

function Reader() {
  const { bottomSheetRef } = useBottomSheetContext()
  return (
    <Text
      onPress={() => {
        if (bottomSheetRef?.current) sheet = bottomSheetRef.current
      }}
    >
      reader
    </Text>
  )
}

function Content({ text }: { text: string }) {
  return <Text>{text}</Text>
}

function present(text: string, onDismiss?: () => void) {
  act(() => sheet.present({ Component: Content, props: { text }, options: { onDismiss } }))
  const { onLayout } = screen.getByTestId('bottom-sheet').props
  act(() => onLayout({ nativeEvent: { layout: { height: 300 } } }))
}

const settle = () => act(() => jest.advanceTimersByTime(1000))

beforeEach(() => {
  jest.useFakeTimers()
  render(
    <BottomSheetProvider>
      <Reader />
    </BottomSheetProvider>,
  )
  fireEvent.press(screen.getByText('reader'))
})
afterEach(() => jest.useRealTimers())

it('calls onDismiss once, after the content of the closed sheet has unmounted', () => {
  const onDismiss = jest.fn()
  present('menu', onDismiss)
  settle()
  expect(onDismiss).not.toHaveBeenCalled()
  fireEvent.press(screen.getByTestId('bottom-sheet-backdrop'))
  settle()
  expect(screen.queryByText('menu')).toBeNull()
  expect(onDismiss).toHaveBeenCalledTimes(1)
})

it('keeps the content and the callback of a sheet that onDismiss has opened', () => {
  const second = jest.fn()
  present('first', () =>
    sheet.present({
      Component: Content,
      props: { text: 'second' },
      options: { onDismiss: second },
    }),
  )
  act(() => sheet.dismiss())
  settle()
  expect(screen.getByText('second')).toBeOnTheScreen()
  act(() => sheet.dismiss())
  settle()
  expect(second).toHaveBeenCalledTimes(1)
})

it('keeps a sheet that is presented while the one before is closing', () => {
  present('first')
  settle()
  act(() => {
    sheet.dismiss()
    sheet.present({ Component: Content, props: { text: 'second' } })
  })
  settle()
  expect(screen.getByText('second')).toBeOnTheScreen()
})

it('closes the topmost of all sheets, and returns whether there was one', () => {
  expect(openSheets.closeTopmost()).toBe(false)
  present('menu')
  settle()
  act(() => expect(openSheets.closeTopmost()).toBe(true))
  // A sheet that is closing no longer handles the back button.
  expect(openSheets.closeTopmost()).toBe(false)
  settle()
  expect(screen.queryByText('menu')).toBeNull()
})
