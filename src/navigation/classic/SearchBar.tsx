import { useEffect, useRef, useState } from 'react'
import { Keyboard, Pressable, type TextInput, TouchableOpacity, View } from 'react-native'
import { useTranslation } from '@/shell/texts'
import { FormInput, Icon } from '@/uikit'
import { useTheme } from '@/uikit/core/theme/ThemeProvider'

interface Props {
  defaultValue?: string
  /** The bar only leads to the page where one can type. */
  disabled?: boolean
  shouldAutoFocus?: boolean
  onSubmit?: (text: string) => void
  onChangeText?: (text: string) => void
  onClearText?: () => void
  onFocus?: () => void
  onBlur?: () => void
}

export function SearchBar({
  defaultValue = '',
  disabled = false,
  shouldAutoFocus = false,
  onSubmit,
  onChangeText,
  onClearText,
  onFocus,
  onBlur,
}: Props) {
  const { t } = useTranslation()
  const { scheme } = useTheme()
  const input = useRef<TextInput>(null)
  const [text, setText] = useState(defaultValue)
  useEffect(() => setText(defaultValue), [defaultValue])

  const change = (next: string) => {
    setText(next)
    if (!next && text) onClearText?.()
    onChangeText?.(next)
  }
  const submit = () => {
    if (!text) return
    onSubmit?.(text)
    Keyboard.dismiss()
  }

  const field = (
    <FormInput
      editorRef={input}
      type="text"
      qaTag="form-input-text"
      borderRadius={33}
      backgroundColor={scheme.backgroundSecondary}
      placeholder={`${t('search:placeholder.app', 'Cari di sini')}...`}
      addOnLeft={<Icon name="search" tintColor="secondary" />}
      addOnRight={
        text ? (
          <TouchableOpacity
            accessibilityRole="button"
            testID="btn-clear"
            onPress={() => change('')}
          >
            <Icon name="x-circle" tintColor="secondary" />
          </TouchableOpacity>
        ) : undefined
      }
      inputProps={{
        value: text,
        returnKeyType: 'search',
        autoFocus: shouldAutoFocus && !disabled && !defaultValue,
        onChange: change,
        onSubmit: submit,
        onFocus: disabled ? undefined : onFocus,
        onBlur: disabled ? undefined : onBlur,
      }}
    />
  )

  if (!disabled) return <View style={{ flex: 1, justifyContent: 'center' }}>{field}</View>
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('search:placeholder.app', 'Cari di sini')}
      onPress={onFocus}
      style={{ flex: 1, justifyContent: 'center' }}
    >
      <View style={{ pointerEvents: 'none' }}>{field}</View>
    </Pressable>
  )
}
