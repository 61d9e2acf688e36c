import type { Ref } from 'react'
import { TextInput, type TextInputProps, type TextStyle } from 'react-native'
import { useDarkEdge } from '@/navigation/StickyBottomView'
import { keepFocus, nativeField } from '@/platform/textField'
import { TouchMargin } from '@/uikit'
import { BaseButton, colors, Icon, useTheme, useUikit, View } from '@/uikit2'

export const SEARCH_HINT = 'Cari informasi yang kamu butuhkan'

interface Props extends TextInputProps {
  ref: Ref<TextInput>
  value: string
  onChangeText: (text: string) => void
}

export function SearchField({ value, onChangeText, ...inputProps }: Props) {
  const { common, scheme } = useTheme()
  const { fontFamily } = useUikit()
  const { text } = common.component
  return (
    <View
      height={56}
      flexDirection="row"
      flexAlignItems="center"
      flexGap={12}
      paddingX={20}
      borderRadius={28}
      backgroundColorScheme="secondary"
      depth={2}
      style={useDarkEdge()}
    >
      <Icon name="search" tintColor={text} />
      <TextInput
        {...inputProps}
        value={value}
        onChangeText={onChangeText}
        placeholder={SEARCH_HINT}
        placeholderTextColor={colors[scheme.textPlaceholder]}
        keyboardType="web-search"
        returnKeyType="search"
        style={[nativeField, fieldStyle, { fontFamily: fontFamily?.default, color: colors[text] }]}
      />
      {value ? (
        <View {...keepFocus}>
          <BaseButton accessibilityLabel="Hapus" onClick={() => onChangeText('')}>
            <Icon name="close" tintColor={text} />
            <TouchMargin x={12} y={12} />
          </BaseButton>
        </View>
      ) : null}
    </View>
  )
}

const fieldStyle: TextStyle = {
  flex: 1,
  // Without this a long text would push the clear button out of the field.
  minWidth: 0,
  height: '100%',
  padding: 0,
  borderWidth: 0,
  fontSize: 16,
  lineHeight: 20,
}
