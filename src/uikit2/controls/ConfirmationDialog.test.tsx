import { fireEvent, render, screen } from '@testing-library/react-native'
import { ConfirmationDialog } from './ConfirmationDialog'

it('calls the handler of each visible button, but not of a disabled one', () => {
  const calls: string[] = []
  const action = (text: string, disabled?: boolean) => ({
    text,
    disabled,
    onClick: () => calls.push(text),
  })
  const { rerender } = render(
    <ConfirmationDialog
      title="Hapus?"
      onClose={() => calls.push('close')}
      actions={{ cancel: action('Batal'), proceed: action('Hapus', true) }}
    />,
  )
  for (const tag of ['btn-close-modal', 'btn-cancel', 'btn-process']) {
    fireEvent.press(screen.getByTestId(tag))
  }
  expect(calls).toEqual(['close', 'Batal'])

  rerender(<ConfirmationDialog actions={{ proceed: action('Hapus') }} />)
  expect(screen.queryByTestId('btn-close-modal')).toBeNull()
  expect(screen.queryByTestId('btn-cancel')).toBeNull()
  expect(screen.getByTestId('btn-process')).toBeOnTheScreen()
})
