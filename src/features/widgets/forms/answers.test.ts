/*
 * Checks the validation messages and the first answers of a form. Each row of the first table is
 * one question with the id `q`, so the error is read from that key, and undefined means that the
 * answer passes. The second test passes several questions at once and compares the whole result.
 */
import type { FormQuestion } from '@/core/data/types'
import { t } from '@/shell/texts'
import { formAnswersDefaultValue, validate } from './answers'

type Type = FormQuestion['type']

const ageLimit = 'Minimal umur 10 tahun dan maksimal 80 tahun'

test.each<[Type, boolean, string, string | undefined]>([
  ['TEXT', true, '', 'Tidak boleh kosong'],
  ['UPLOAD_FILE', false, '', undefined],
  ['CHECKBOX', true, '', undefined],
  ['PHONE', false, '', undefined],
  ['PHONE', true, '', 'Minimal 8 karakter'],
  ['PHONE', true, '08123456', undefined],
  ['PHONE', true, '+6281234567890', undefined],
  ['PHONE', true, '+62215550112', undefined],
  ['PHONE', true, '+6591234567', undefined],
  ['PHONE', true, '+6210000000000', 'Format nomor telepon tidak valid'],
  ['PHONE', false, '0812345', 'Hanya dapat diisi dengan angka'],
  ['BIRTHDATE', false, '', undefined],
  ['BIRTHDATE', true, '2016-03-10', undefined],
  ['BIRTHDATE', true, '2016-03-11', ageLimit],
  ['BIRTHDATE', true, '1945-03-10', ageLimit],
  ['DATE', true, '2030-01-01', undefined],
])('%s, required %s, answered "%s": %s', (type, isRequired, answer, message) => {
  // The age check reads the current time, so the clock is fixed. Ten years before it is 2016-03-10
  // at 09:00 UTC: a birth date of 2016-03-10 is read as midnight UTC and passes, one day later is
  // too young, and 1945-03-10 is too old.
  jest.useFakeTimers({ now: new Date('2026-03-10T09:00:00Z') })
  expect(validate([{ id: 'q', type, isRequired }], { q: answer }, t).q).toBe(message)
})

afterEach(() => jest.useRealTimers())

test.each([
  ['MALE', 'male'],
  ['NULL', ''],
] as const)('the first answers come from the profile, for the gender %s', (gender, answer) => {
  const questions = (['NAME', 'PHONE', 'GENDER', 'TEXT'] as const).map(type => ({
    id: type,
    type,
    isRequired: true,
  }))
  const user = { name: 'Ani', phone: null, birthDate: null, gender }
  expect(formAnswersDefaultValue(questions, user)).toEqual({
    NAME: 'Ani',
    PHONE: '',
    GENDER: answer,
    TEXT: '',
  })
})
