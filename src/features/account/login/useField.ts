import { useState } from 'react'
import { type FieldRule, findFieldError } from './findFieldError'

export type Field = ReturnType<typeof useField>

/** The value of one form field, with its validation error. */
export function useField(rules: FieldRule[]) {
  const [value, setValue] = useState('')
  const [error, setError] = useState('')
  /** Shows the error of the first broken rule, and returns whether the value is valid. */
  const check = () => {
    const message = findFieldError(value, rules)
    setError(message)
    return !message
  }
  return { value, setValue, error, setError, check, rules }
}

/** Checks all fields, so that each shows its own error. */
export const checkAll = (...fields: Field[]) => fields.map(field => field.check()).every(Boolean)
