import type { Ref } from 'react'
import type { TextInput } from 'react-native'
import { ProfileInputRules } from '@/features/profile/ProfileInputRules'
import { t } from '@/shell/texts'
import { Text, useTheme, View } from '@/uikit'
import { FormInputValidation } from '../login/FormInputValidation'
import type { FieldRule } from '../login/findFieldError'

interface Props {
  label: string
  qaTag: string
  type: 'text' | 'textarea'
  placeholder: string
  value: string
  maxLength: number
  rules: FieldRule[]
  error: string
  onChange: (text: string) => void
  onInvalid: (message: string) => void
  editorRef?: Ref<TextInput>
  /** Called by the keyboard's submit key. */
  onNext?: () => void
}

/** A required text field with a counter, which accepts no more than `maxLength` characters. */
export function ProfileTextField(props: Props) {
  const { label, value, maxLength, rules, onChange, onNext, ...field } = props
  const { common } = useTheme()
  return (
    <View marginTop={20}>
      <Text fontWeight="bold">
        {`${label} `}
        <Text color="red">*</Text>
      </Text>
      <FormInputValidation
        {...field}
        constraints={rules}
        inputProps={{
          value,
          maxLength,
          onChange,
          ...(onNext && { returnKeyType: 'next', submitBehavior: 'submit', onSubmit: onNext }),
        }}
      />
      <View marginTop={6} flexAlignItems="flex-end">
        <Text size="small" color={common.component.subText}>
          {ProfileInputRules.getMaxCharsInfo(value.length, maxLength, t)}
        </Text>
      </View>
    </View>
  )
}
