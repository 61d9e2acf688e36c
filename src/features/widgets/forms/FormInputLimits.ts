/** What the fields of a form may hold. Patterns speak of the whole text. */
export const FormInputLimits = {
  MAX_NAME_LENGTH: 70,
  NAME_REGEX: /^[A-Za-z0-9 ]*$/,
  MIN_PHONE_LENGTH: 8,
  MAX_PHONE_LENGTH: 17,
  /** While a number is being typed. */
  PHONE_REGEX: /^\+?\d*$/,
  /** When it is sent. */
  PHONE_TEST: /^(\+\d{10,16}|\d{8,14})$/,
  MAX_TEXT_LENGTH: 280,
  MAX_PARAGRAPH_LENGTH: 8000,
  MAX_AGE: 80,
  MIN_AGE: 10,
  MAX_FILE_BYTES: 10_000_000,
}
