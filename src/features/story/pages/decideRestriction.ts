import type { CurrentUser } from '@/core/data/types'

/** Whether a reader may see content for adults, or the reason why not. */
export type RestrictionType =
  | 'LOGIN'
  | 'READER_UNREADABLE'
  | 'BIRTH_DATE'
  | 'LESS_THAN_18'
  | 'PROTOTECTED_CONTENT'
  | 'ALLOWED_CONTENT'
  | 'SHOW_CONFIRMATION'

/** The reader's answer to the question whether they are over 18. */
export type AdultAnswer = 'YES' | 'NO'

/**
 * Only the calendar year of the birth date counts. The answer alone is never enough: login and birth date are required.
 */
export function decideRestriction(
  reader: Pick<CurrentUser, 'birthDate'> | null | undefined,
  answer: string | null | undefined,
  now = new Date(),
): RestrictionType {
  if (!reader) return 'LOGIN'
  const age = now.getFullYear() - new Date(reader.birthDate ?? '').getFullYear()
  if (Number.isNaN(age) || age < 0) return 'BIRTH_DATE'
  if (age < 18) return 'LESS_THAN_18'
  if (answer === 'NO') return 'PROTOTECTED_CONTENT'
  return answer === 'YES' ? 'ALLOWED_CONTENT' : 'SHOW_CONFIRMATION'
}
