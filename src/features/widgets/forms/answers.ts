/*
 * Works out the first answers of a form from the reader's profile, and the error messages for
 * given answers. Both results are keyed by question id. `validate` sends each question through
 * `findError`, which picks an error key by type and leaves phone numbers to `findPhoneError`; the
 * key then selects a translated text.
 */
import { subYears } from 'date-fns/subYears'
import type { CurrentUser, FormQuestion } from '@/core/data/types'
import { readPhoneNumber } from '@/shell/sharedUtils/readPhoneNumber'
import type { Translate } from '@/shell/texts'
import { FormInputLimits } from './FormInputLimits'

/** A text for each question, by the question's id: an answer, or an error message. */
export type ByQuestion = Record<string, string>

type Question = Pick<FormQuestion, 'id' | 'type' | 'isRequired'>
type Reader = Pick<CurrentUser, 'name' | 'birthDate' | 'gender' | 'phone'>
type ErrorKey = keyof ReturnType<typeof getErrorMessageMap>

const { MIN_PHONE_LENGTH, PHONE_TEST, MIN_AGE, MAX_AGE } = FormInputLimits

/** Fills in answers from the reader's profile. */
export function formAnswersDefaultValue(questions: readonly Question[], user: Reader): ByQuestion {
  // Keyed by question type. A gender is lower-cased to match the options of `TemplateGender`, so
  // "MALE" gives "male". "NULL" gives an empty text, which counts as no answer.
  const profileValues: Record<string, string | null | undefined> = {
    NAME: user.name,
    BIRTHDATE: user.birthDate,
    GENDER: user.gender?.toLowerCase().replace(/^null$/, ''),
    PHONE: user.phone,
  }
  // A type without a profile value, such as TEXT, and a null value both become an empty text.
  return Object.fromEntries(questions.map(({ id, type }) => [id, profileValues[type ?? ''] ?? '']))
}

export function validate(questions: readonly Question[], answers: ByQuestion, t: Translate) {
  const messages = getErrorMessageMap(t)
  const errors: ByQuestion = {}
  for (const question of questions) {
    // A question without a stored answer is checked as an empty text. Questions that pass get no
    // key, so an empty result means that there are no errors.
    const errorKey = findError(question, answers[question.id] ?? '')
    if (errorKey) errors[question.id] = messages[errorKey]
  }
  return errors
}

const getErrorMessageMap = (t: Translate) => ({
  required: t('validation:required', 'Input wajib diisi'),
  birthDayLimit: t('validation:birthday-limit', 'Minimal umur 10 tahun dan maksimal 80 tahun'),
  numericOnly: t('validation:numeric-only', 'Hanya dapat diisi dengan angka'),
  phoneFormatInvalid: t('validation:phone-format-invalid', 'Format nomor telepon tidak valid'),
  minPhoneCharacters: t('validation:min-characters', {
    length: MIN_PHONE_LENGTH,
    defaultValue: 'Minimal {{length}} karakter',
  }),
})

/**
 * The types for which an empty required answer is an error. CHECKBOX isn't listed, so it passes
 * when empty. PHONE is handled before this list is used.
 */
const checkedTypes = [
  'UPLOAD_FILE',
  'NAME',
  'TEXT',
  'COMMENT',
  'BIRTHDATE',
  'GENDER',
  'DROPDOWN',
  'DATE',
]

function findError({ type, isRequired }: Question, answer: string): ErrorKey | undefined {
  if (type === 'PHONE') return findPhoneError(answer, Boolean(isRequired))
  if (!answer) return isRequired && checkedTypes.includes(type ?? '') ? 'required' : undefined
  if (type !== 'BIRTHDATE') return undefined
  const birth = new Date(answer)
  const now = new Date()
  // An unreadable date makes both comparisons false, so it gets the age message too.
  const isInRange = birth >= subYears(now, MAX_AGE) && birth <= subYears(now, MIN_AGE)
  return isInRange ? undefined : 'birthDayLimit'
}

/**
 * The order decides the message. A full international number passes first. A required answer that
 * is too short, even an empty one, gets the length message. "+6210000000000" is long enough but
 * fails as a number, so its format is reported. The rest must match `PHONE_TEST`, unless it is
 * empty.
 */
function findPhoneError(answer: string, isRequired: boolean): ErrorKey | undefined {
  if (isInternationalNumber(answer)) return undefined
  if (isRequired && answer.length < MIN_PHONE_LENGTH) return 'minPhoneCharacters'
  if (/^\+[1-9]\d{3,}$/.test(answer)) return 'phoneFormatInvalid'
  return !answer || PHONE_TEST.test(answer) ? undefined : 'numericOnly'
}

/**
 * "+62215550112" matches: a 2 and eight more digits. After +62, a number that starts with 0, 1 or
 * 8 fails here and passes only if `readPhoneNumber` finds it valid.
 */
const landline = /^\+62[2-79]\d{7,10}$/

/** Whether a text is a phone number with a country code. Outside Indonesia (+62) only the length is checked. */
const isInternationalNumber = (text: string) =>
  text.startsWith('+62')
    ? readPhoneNumber(text)?.isValid || landline.test(text)
    : /^\+[1-9]\d{8,14}$/.test(text)
