/** The limits for a form's fields. The patterns match the whole text. */
export const FormInputLimits = {
  MAX_NAME_LENGTH: 70,
  NAME_REGEX: /^[A-Za-z0-9 ]*$/,
  MIN_PHONE_LENGTH: 8,
  MAX_PHONE_LENGTH: 17,
  /** Checked while the reader types. */
  PHONE_REGEX: /^\+?\d*$/,
  /** Checked on submit. */
  PHONE_TEST: /^(\+\d{10,16}|\d{8,14})$/,
  MAX_TEXT_LENGTH: 280,
  MAX_PARAGRAPH_LENGTH: 8000,
  MAX_AGE: 80,
  MIN_AGE: 10,
  MAX_FILE_BYTES: 10_000_000,
}
