import { Keyboard, Pressable, TouchableOpacity, View } from 'react-native'
import { useTranslation } from '@/shell/texts'
import { FormInput, Icon, TouchMargin, useTheme } from '@/uikit'

interface Props {
  value: string
  /** The bar can't be edited, and only opens the search page. */
  disabled?: boolean
  shouldAutoFocus?: boolean
  onSubmit?: (text: string) => void
  onChangeText?: (text: string) => void
  onFocus?: () => void
  onBlur?: () => void
}

export function SearchBar({
  value,
  disabled = false,
  shouldAutoFocus = false,
  onSubmit,
  onChangeText,
  onFocus,
  onBlur,
}: Props) {
  const { t } = useTranslation()
  const { scheme } = useTheme()

  const change = (next: string) => {
    onChangeText?.(next)
  }
  const submit = () => {
    const keyword = value.trim()
    if (!keyword) return
    onSubmit?.(keyword)
    Keyboard.dismiss()
  }

  const field = (
    <FormInput
      type="text"
      qaTag="form-input-text"
      editable={!disabled}
      borderRadius={33}
      backgroundColor={scheme.backgroundSecondary}
      placeholder={`${t('search:placeholder.app', 'Cari di sini')}...`}
      addOnLeft={<Icon name="search" tintColor="secondary" />}
      addOnRight={
        value ? (
          <TouchableOpacity
            accessibilityRole="button"
            testID="btn-clear"
            onPress={() => change('')}
          >
            <Icon name="x-circle" tintColor="secondary" />
            <TouchMargin x={12} y={12} />
          </TouchableOpacity>
        ) : undefined
      }
      inputProps={{
        value,
        returnKeyType: 'search',
        autoFocus: shouldAutoFocus && !disabled && !value,
        onChange: change,
        onSubmit: submit,
        onFocus: disabled ? undefined : onFocus,
        onBlur: disabled ? undefined : onBlur,
      }}
    />
  )

  if (!disabled) return <View style={wholeSlot}>{field}</View>
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('search:placeholder.app', 'Cari di sini')}
      onPress={onFocus}
      style={wholeSlot}
    >
      <View style={{ pointerEvents: 'none' }}>{field}</View>
    </Pressable>
  )
}

// `FormInput` has a margin above its box. This padding centres the box in the header.
const wholeSlot = {
  flex: 1,
  alignSelf: 'stretch',
  justifyContent: 'center',
  paddingBottom: 6,
} as const
