import { setString } from '@/core/data/store'
import { readPhoneNumber } from '@/shell/sharedUtils/readPhoneNumber'
import { findFieldError } from '../login/findFieldError'
import { aboutMeRules, nameRules } from '../profileRules'
import {
  getCountDownKey,
  getInitialCountDownTime,
  setInitialCountDownTime,
  startCodeCountdown,
} from './countDownTime'
import { isNewAccount } from './phoneAccounts'
import { phoneNumberRules } from './phoneNumberRules'

test.each([
  ['081234567890', '+6281234567890', true],
  ['81234567890', '+6281234567890', true],
  ['+62 812-3456-7890', '+6281234567890', true],
  ['6281234567890', '+6281234567890', true],
  ['0215550123', '+62215550123', false],
  ['0812345', '+62812345', false],
])('%s is read as %s', (typed, e164, isValid) => {
  expect(readPhoneNumber(typed)).toMatchObject({ e164, isValid })
})

test.each(['', 'abc', '+60123456789'])('"%s" is not an Indonesian phone number', typed => {
  expect(readPhoneNumber(typed)).toBeNull()
})

test.each([
  ['', 'Tidak boleh kosong'],
  ['0812', 'Minimal 8 karakter'],
  ['0812-345-678', 'Hanya dapat diisi dengan angka'],
  ['0812345678901234567', 'Maksimal 18 karakter'],
  ['081234567890', ''],
  ['+6281234567890', ''],
])('the phone number "%s" gets the error "%s"', (typed, message) => {
  expect(findFieldError(typed, phoneNumberRules)).toBe(message)
})

test('a name and a biography allow different characters', () => {
  expect(findFieldError("Siti Nur'aini (2)", nameRules)).toBe('')
  expect(findFieldError('Siti!', nameRules)).toContain('Karakter yang diperbolehkan')
  expect(findFieldError('Ya', nameRules)).toBe('Minimal 3 karakter')
  expect(findFieldError('Guru & penulis!\n100% Kendari', aboutMeRules)).toBe('')
  expect(findFieldError('Guru * penulis', aboutMeRules)).toContain('Karakter yang diperbolehkan')
})

test('the countdown until the next code is stored for each phone number, and ends after a minute', () => {
  jest.useFakeTimers()
  startCodeCountdown('+6281')
  expect(getInitialCountDownTime(getCountDownKey('+6281'))).toBe(60)
  expect(getInitialCountDownTime(getCountDownKey('+6282'))).toBe(0)
  jest.advanceTimersByTime(59_500)
  expect(getInitialCountDownTime(getCountDownKey('+6281'))).toBe(1)
  jest.advanceTimersByTime(500)
  expect(getInitialCountDownTime(getCountDownKey('+6281'))).toBe(0)
  setInitialCountDownTime({ countDownValueInMinutes: 2 })
  expect(getInitialCountDownTime('countDownKey')).toBe(120)
  setString('countDownKey', 'abc')
  expect(getInitialCountDownTime('countDownKey')).toBe(0)
})

test.each<[string, object[], boolean]>([
  ['created by this code is new', [{ updatedAt: '2026-01-01T10:00:03.9Z' }], true],
  ['that existed before isn’t new', [{ updatedAt: '2026-01-01T10:00:10Z' }], false],
  ['without an updatedAt isn’t new', [{ updatedAt: null }], false],
  ['with an email isn’t new', [{ updatedAt: '2026-01-01T10:00:00Z', email: 'a@b.example' }], false],
  ['among several isn’t new', [{ updatedAt: '2026-01-01T10:00:00Z' }, {}], false],
  ['that is missing isn’t new', [], false],
])('an account %s', (_, users, isNew) => {
  const account = { __typename: 'User' as const, id: '1', name: '', email: '' }
  const result = {
    token: 'bukti',
    users: users.map(user => ({ ...account, createdAt: '2026-01-01T10:00:00Z', ...user })),
  }
  expect(isNewAccount(result as never)).toBe(isNew)
})
