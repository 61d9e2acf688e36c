import { fireEvent, render, screen } from '@testing-library/react-native'
import type { FormQuestion } from '@/core/data/types'
import { TemplateName } from './templates'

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
