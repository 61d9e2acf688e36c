/** Returns the error for a value, or an empty string if it is valid. */
export type FieldRule = (text: string) => string

/** The error of the first broken rule, or an empty string if the value is valid. */
export function findFieldError(text = '', rules: FieldRule[] = []) {
  for (const rule of rules) {
    const error = rule(text)
    if (error) return error
  }
  return ''
}
