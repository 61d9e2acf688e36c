import { ApolloProvider } from '@apollo/client/react'
import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { ConnectionIndicatorHelper } from '@/core/data/ConnectionIndicatorHelper'
import { AlertContext } from '@/shell/alerts/second'
import { emptyAlert } from '@/shell/alerts/useBanner'
import { mockClient } from '@/testing/mockClient'
import { BottomSheetContext } from '@/uikit2'
import { CreateStoryButton } from './CreateStoryButton'

const navigate = jest.fn()
const triggerAlert = jest.fn()
const present = jest.fn()
beforeEach(() => jest.clearAllMocks())

async function tapTwice(response: object | Error, requests = 1) {
  const { client, sent } = mockClient({ ObtainCurrentUserDraftLimitationInfo: response })
  const sheet = { present, dismiss: jest.fn(), collapse() {}, expand() {} }
  render(
    <ApolloProvider client={client}>
      <NavigationContext value={{ navigate, isFocused: () => true } as never}>
        <AlertContext value={{ ...emptyAlert, triggerAlert }}>
          <BottomSheetContext value={{ bottomSheetRef: { current: sheet } }}>
            <CreateStoryButton />
          </BottomSheetContext>
        </AlertContext>
      </NavigationContext>
    </ApolloProvider>,
  )
  const button = screen.getByTestId('create-story')
  fireEvent.press(button)
  fireEvent.press(button)
  await act(async () => {})
  await waitFor(() => expect(button).toBeEnabled())
  expect(sent).toHaveLength(requests)
}

const info = (status: string | null) => ({
  ObtainCurrentUserDraftLimitationInfo: { status, draftLimitSize: 20 },
})

test('below the draft limit the button opens the editor', async () => {
  await tapTwice(info('NORMAL'))
  expect(navigate.mock.calls).toEqual([['StoryEditor']])
  expect(present).not.toHaveBeenCalled()
})

test.each([
  ['WARNING', /hampir mencapai maksimal yaitu 20$/, ['StoryEditor']],
  ['FULL', /sudah mencapai maksimal yaitu 20, silahkan hapus/, undefined],
])('with the draft limit at %s a dialog opens first', async (status, text, afterCancel) => {
  await tapTwice(info(status))
  expect(navigate).not.toHaveBeenCalled()
  const [{ Component, props }] = present.mock.calls[0]
  render(<Component {...props} />)
  expect(screen.getByText(text)).toBeTruthy()
  fireEvent.press(screen.getByTestId('btn-cancel'))
  expect(navigate.mock.calls[0]).toEqual(afterCancel)
  fireEvent.press(screen.getByTestId('btn-process'))
  expect(navigate).toHaveBeenLastCalledWith('MyContent')
})

test.each([
  ['a lost connection', new Error('down')],
  ['an empty response', { ObtainCurrentUserDraftLimitationInfo: null }],
  ['an unknown status', info('LATER')],
])('%s shows an error and opens no editor', async (_what, response) => {
  await tapTwice(response)
  expect(triggerAlert).toHaveBeenCalledWith(
    expect.objectContaining({ message: 'Failed to create draft', variant: 'danger' }),
  )
  expect(navigate).not.toHaveBeenCalled()
})

test("without a connection no request is parked, so the editor doesn't open later", async () => {
  ConnectionIndicatorHelper.setConnectionStatus(false)
  await tapTwice(info('NORMAL'), 0)
  ConnectionIndicatorHelper.setConnectionStatus(true)
  expect(triggerAlert).toHaveBeenCalled()
  expect(navigate).not.toHaveBeenCalled()
})
