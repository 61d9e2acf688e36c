import { View } from '@/uikit/core/primitives/View'
import { FormInputValidation } from './FormInputValidation'
import type { Field } from './useField'

interface Props {
  field: Field
  placeholder: string
  contentType: 'password' | 'newPassword'
}

export const PasswordField = ({ field, placeholder, contentType }: Props) => (
  <View marginBottom={16}>
    <FormInputValidation
      type="password"
      placeholder={placeholder}
      constraints={field.rules}
      otherFields={field.otherFields}
      error={field.error}
      onInvalid={field.setError}
      inputProps={{
        value: field.value,
        onChange: field.setValue,
        autoCapitalize: 'none',
        textContentType: contentType,
      }}
    />
  </View>
)
