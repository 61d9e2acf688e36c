import { FormInput, type FormInputProps } from '@/uikit/controls/forms/FormInput'

export type FormInputPasswordProps = Omit<FormInputProps, 'type'> & { error?: string }

export const FormInputPassword = ({ error, ...input }: FormInputPasswordProps) => (
  <FormInput {...input} type="password" errorText={error} />
)
