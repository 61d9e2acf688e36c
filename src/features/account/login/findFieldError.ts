import validate from 'validate.js'

/** Rules of one field by name, such as `presence` or `length`. Their messages begin with "^". */
export type FieldRules = Record<string, unknown>

/** The first rule that the value breaks, in its own words; empty when it keeps them all. */
export function findFieldError(
  value = '',
  rules: FieldRules = {},
  otherFields: object = {},
): string {
  const failures = validate({ ...otherFields, value }, { value: rules }) as
    | { value?: string[] }
    | undefined
  return failures?.value?.[0] ?? ''
}
