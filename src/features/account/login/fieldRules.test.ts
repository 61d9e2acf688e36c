import { emailRules, repeatedPasswordRules } from './fieldRules'
import { findFieldError } from './findFieldError'

test.each([
  ['sari.melati+kabar@surat.co.id', ''],
  [' ', 'Tidak boleh kosong'],
  ['sari', 'Harus diisi dengan format email'],
  ['sari@surat', 'Harus diisi dengan format email'],
  ['sari..melati@surat.id', 'Harus diisi dengan format email'],
  ['sari.@surat.id', 'Harus diisi dengan format email'],
  ['sari @surat.id', 'Harus diisi dengan format email'],
])('the email "%s" gets the error "%s"', (address, message) => {
  expect(findFieldError(address, emailRules)).toBe(message)
})

test('a repeated password is compared only once it is long enough', () => {
  const rules = repeatedPasswordRules('Rahasia123')
  expect(findFieldError('Rahasia', rules)).toBe('Minimal 8 karakter')
  expect(findFieldError('Rahasia12', rules)).toBe('Password tidak sama')
  expect(findFieldError('Rahasia123', rules)).toBe('')
})
