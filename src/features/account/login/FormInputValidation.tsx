import { FormInput, type FormInputProps } from '@/uikit'
import { FormInputPassword } from './FormInputPassword'
import { type FieldRule, findFieldError } from './findFieldError'

interface Props extends Omit<FormInputProps, 'errorText'> {
  constraints?: FieldRule[]
  error?: string
  /** Hears after every editing what is wrong with the value; empty when nothing is. */
  onInvalid?: (message: string) => void
  errorAlignRight?: boolean
}

/** A field that is checked when its editing ends. Whoever holds its value shows the outcome. */
export function FormInputValidation(props: Props) {
  const { type, constraints, error, onInvalid, inputProps, ...input } = props
  const { errorAlignRight: _unused, ...others } = input
  const check = () => onInvalid?.(findFieldError(inputProps?.value, constraints))
  const field = {
    ...others,
    inputProps: {
      ...inputProps,
      onEndEditing: check,
      // All that a browser tells of the end of the editing.
      onBlur: (event => {
        inputProps?.onBlur?.(event)
        check()
      }) satisfies NonNullable<FormInputProps['inputProps']>['onBlur'],
    },
  }
  return type === 'password' ? (
    <FormInputPassword {...field} error={error} />
  ) : (
    <FormInput {...field} type={type} errorText={error} />
  )
}
