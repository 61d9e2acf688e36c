/*
 * Types into the name and phone fields and checks which edits reach `onChange`. An accepted edit
 * must report the question's id with the new text, and a rejected one must not call it at all.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import type { FormQuestion } from '@/core/data/types'
import { TemplateName, TemplatePhone } from './templates'

const question = { id: 'q', title: 'Nama' } as FormQuestion

test.each([
  ['Sari', 'Sari M', true],
  ['Sari', 'Sari.', false],
  ['Sari', '.', false],
  ['Ma’ruf', 'Ma’ru', true],
  ['Ma’ruf', 'Ma’ruf!', false],
])('the name %s can be changed to %s: %s', (value, text, isAccepted) => {
  const onChange = jest.fn()
  render(<TemplateName {...{ question, value, onChange }} onUploading={() => {}} />)
  fireEvent.changeText(screen.getByDisplayValue(value), text)
  expect(onChange.mock.calls).toEqual(isAccepted ? [['q', text]] : [])
})

/**
 * Keeps the answer in state, because the second edit starts from what the first one left. With a
 * fixed `value` the counter could never reach five digits.
 */
function PhoneField() {
  const [value, setValue] = useState('0812')
  const onChange = (_id: string, text: string) => setValue(text)
  return <TemplatePhone {...{ question, value, onChange }} onUploading={() => {}} />
}

test('no digit is lost after a space in a phone number', () => {
  render(<PhoneField />)
  fireEvent.changeText(screen.getByDisplayValue('0812'), '0812 ')
  fireEvent.changeText(screen.getByDisplayValue('0812 '), '0812 3')
  // The counter shows the length of the answer, which has no spaces.
  expect(screen.getByText('5/17')).toBeTruthy()
})
