import { act, fireEvent, render, screen } from '@testing-library/react-native'
import * as library from 'expo-document-picker'
import type { FormQuestion } from '@/core/data/types'
import { FileUploader } from './FileUploader'

const mockAlert = jest.fn()
jest.mock('@/shell/alerts/first', () => ({ useAlert: () => ({ triggerAlert: mockAlert }) }))
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }))

test('a second tap while the file picker is opening shows no error, and a later one opens it again', async () => {
  let cancel = () => {}
  let isPicking = false
  // Like the native module, which accepts only one call at a time.
  const pick = jest.mocked(library.getDocumentAsync).mockImplementation(async () => {
    if (isPicking) throw new Error('Different document picking in progress.')
    isPicking = true
    await new Promise<void>(resolve => {
      cancel = resolve
    })
    isPicking = false
    return { canceled: true, assets: null }
  })
  const question = { id: 'q', title: 'CV', addOns: { fileType: 'PDF' } } as FormQuestion
  render(<FileUploader {...{ question, value: '' }} onChange={() => {}} onUploading={() => {}} />)
  const tap = () => act(async () => void fireEvent.press(screen.getByText(/^Add File/)))
  await tap()
  await tap()
  expect(mockAlert).not.toHaveBeenCalled()
  await act(async () => cancel())
  await tap()
  expect(pick).toHaveBeenCalledTimes(2)
})
