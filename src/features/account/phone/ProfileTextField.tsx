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
  /** Where the keyboard's key leads from a line of text. */
  onNext?: () => void
}

/** A text that must be there and takes no more characters than its counter says. */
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
          onChange: text => {
            if (text.length <= maxLength) onChange(text)
          },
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
