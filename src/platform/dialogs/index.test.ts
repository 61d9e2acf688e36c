import { Alert } from 'react-native'
import { type AppStateName, appState } from '../appState'
import { dialogs } from '.'

test('a dialog that is opened in the background appears once the reader is back', () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {})
  const listeners = new Set<(state: AppStateName) => void>()
  let state: AppStateName = 'background'
  jest.spyOn(appState, 'current').mockImplementation(() => state)
  jest.spyOn(appState, 'onChange').mockImplementation(listener => {
    listeners.add(listener)
    return () => listeners.delete(listener)
  })
  const change = (next: AppStateName) => {
    state = next
    for (const listener of [...listeners]) listener(next)
  }

  dialogs.alert('Operasi gagal')
  expect(alert).not.toHaveBeenCalled()
  change('active')
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Operasi gagal'])
  change('background')
  change('active')
  expect(alert).toHaveBeenCalledTimes(1)
  dialogs.alert('Gagal')
  expect(alert).toHaveBeenCalledTimes(2)
})
