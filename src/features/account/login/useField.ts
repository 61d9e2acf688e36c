import { useState } from 'react'
import { type FieldRule, findFieldError } from './findFieldError'

export type Field = ReturnType<typeof useField>

/** The text of one field of a form, with what is wrong with it. */
export function useField(rules: FieldRule[]) {
  const [value, setValue] = useState('')
  const [error, setError] = useState('')
  /** Shows the first rule that the text breaks, and tells whether it keeps them all. */
  const check = () => {
    const message = findFieldError(value, rules)
    setError(message)
    return !message
  }
  return { value, setValue, error, setError, check, rules }
}

/** Every field shows its own message, not only the first that fails. */
export const checkAll = (...fields: Field[]) => fields.map(field => field.check()).every(Boolean)
