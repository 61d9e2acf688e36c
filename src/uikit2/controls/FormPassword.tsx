import { useState } from 'react'
import { FormInput, type FormInputProps } from './FormInput'

export interface FormPasswordProps extends Omit<FormInputProps, 'type' | 'addOnRight'> {
  disableToggleVisibility?: boolean
}

export function FormPassword({
  disableToggleVisibility,
  inputProps,
  ...others
}: FormPasswordProps) {
  const [visible, setVisible] = useState(false)
  const eye = {
    content: visible ? 'eye' : 'eye-off',
    action: () => setVisible(!visible),
  }
  return (
    <FormInput
      {...others}
      type={visible ? 'text' : 'password'}
      addOnRight={disableToggleVisibility ? undefined : eye}
      // With `autoCorrect` the keyboard would learn a password that is visible.
      inputProps={{ ...inputProps, secureTextEntry: !visible, autoCorrect: false }}
    />
  )
}
