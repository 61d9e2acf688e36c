import type { Ref } from 'react'
import {
  TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
  type TextStyle,
} from 'react-native'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'
import { fontLineHeight, fontSizeMap, fontWeightMap } from '../primitives/textTables'
import { useUikit } from '../primitives/UikitContext'
import {
  getElementHeight,
  getInputStateColorConfig,
  type InputState,
  type InputType,
  keyboardMapping,
} from './inputConfig'

interface InputProps extends Omit<NativeTextInputProps, 'editable'> {
  disabled?: boolean
}

export interface TextInputProps {
  type?: InputType
  state?: InputState
  inputProps?: InputProps
  inputRef?: Ref<NativeTextInput>
  qaTag?: string
}

export function TextInput({
  type = 'text',
  state = 'default',
  inputProps: { disabled, style, ...inputProps } = {},
  inputRef,
  qaTag,
}: TextInputProps) {
  const { fontFamily } = useUikit()
  const { inputTextColor, inputPlaceholderColor } = getInputStateColorConfig(useTheme())[state]
  const isMultiline = type === 'textarea'
  const inputStyle: TextStyle = {
    ...baseStyle,
    fontFamily: fontFamily?.default,
    color: colors[inputTextColor],
    textAlignVertical: isMultiline ? 'top' : 'center',
    ...(isMultiline && {
      height: getElementHeight({ type, numberOfLines: inputProps.numberOfLines }),
    }),
  }
  return (
    <NativeTextInput
      multiline={isMultiline}
      numberOfLines={isMultiline ? 3 : 1}
      {...inputProps}
      ref={inputRef}
      accessible
      accessibilityLabel={`text-${qaTag ?? type}`}
      testID={qaTag && `text-${qaTag}`}
      keyboardType={keyboardMapping[type]}
      editable={!disabled}
      placeholderTextColor={colors[inputPlaceholderColor]}
      style={[inputStyle, style]}
    />
  )
}

const baseStyle: TextStyle = {
  width: '100%',
  minWidth: 120,
  padding: 0,
  borderWidth: 0,
  outlineWidth: 0,
  backgroundColor: 'transparent',
  fontSize: fontSizeMap.regular,
  lineHeight: fontLineHeight.regular,
  fontWeight: fontWeightMap.regular,
}
