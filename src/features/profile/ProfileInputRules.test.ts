import { ProfileInputRules } from './ProfileInputRules'

test.each([
  ['', true],
  ['kabar-baik.co.id', true],
  ['https://www.kabar.id/tulisan/sari#atas', true],
  ['kabar.id/cari?kata=sari&hal=2', true],
  ['kabar', false],
  ['kabar.id/http', false],
  ['kabar.id/?kata=sari', false],
  ['javascript:alert(1)', false],
])('the website "%s" is valid: %s', (address, isValid) => {
  expect(ProfileInputRules.patternWebsiteURL.test(address)).toBe(isValid)
})

test.each([
  ['sari+kabar@localhost', true],
  ['.sari..melati.@surat-kilat.co.id', true],
  ['sari@surat..id', false],
  ['sari melati@surat.id', false],
])('the email "%s" is valid: %s', (address, isValid) => {
  expect(ProfileInputRules.patternEmail.test(address)).toBe(isValid)
})
