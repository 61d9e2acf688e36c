import { FormInput, type FormInputProps } from '@/uikit'

export type FormInputPasswordProps = Omit<FormInputProps, 'type'> & { error?: string }

export const FormInputPassword = ({ error, ...input }: FormInputPasswordProps) => (
  <FormInput {...input} type="password" errorText={error} />
)
