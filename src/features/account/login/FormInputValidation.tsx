import { FormInput, type FormInputProps } from '@/uikit'
import { FormInputPassword } from './FormInputPassword'
import { type FieldRule, findFieldError } from './findFieldError'

interface Props extends Omit<FormInputProps, 'errorText'> {
  constraints?: FieldRule[]
  error?: string
  /** Called with the validation error whenever editing ends. An empty string means that the value is valid. */
  onInvalid?: (message: string) => void
  errorAlignRight?: boolean
}

/** A text field that is validated when editing ends. The parent has to pass the error back as `error`. */
export function FormInputValidation(props: Props) {
  const { type, constraints, error, onInvalid, inputProps, ...input } = props
  const { errorAlignRight: _unused, ...others } = input
  const field = {
    ...others,
    inputProps: {
      ...inputProps,
      onEndEditing: () => onInvalid?.(findFieldError(inputProps?.value, constraints)),
    },
  }
  return type === 'password' ? (
    <FormInputPassword {...field} error={error} />
  ) : (
    <FormInput {...field} type={type} errorText={error} />
  )
}
