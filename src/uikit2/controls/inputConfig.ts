import type { KeyboardTypeOptions } from 'react-native'
import type { Theme } from '../primitives/buildTheme'
import type { ColorName } from '../primitives/colors'

export const keyboardMapping = {
  number: 'numeric',
  email: 'email-address',
  password: 'default',
  tel: 'phone-pad',
  text: 'default',
  textarea: 'default',
  url: 'default',
} satisfies Record<string, KeyboardTypeOptions>

export type InputType = keyof typeof keyboardMapping
export type InputState = 'default' | 'error' | 'disabled'

interface InputColors {
  backgroundColor: ColorName
  inputTextColor: ColorName
  inputPlaceholderColor: ColorName
}

export function getInputStateColorConfig({ type, scheme }: Theme): Record<InputState, InputColors> {
  const text = {
    inputTextColor: scheme.textPrimary,
    inputPlaceholderColor: scheme.textPlaceholder,
  }
  return {
    default: { ...text, backgroundColor: scheme.backgroundSecondary },
    // The light text of the dark theme couldn't be read on light red.
    error: { ...text, backgroundColor: type === 'dark' ? 'red90' : 'red5' },
    disabled: {
      ...text,
      backgroundColor: scheme.separator,
      inputTextColor: scheme.textPlaceholder,
    },
  }
}

export function getElementHeight({
  type,
  numberOfLines,
}: {
  type?: InputType
  numberOfLines?: number
}) {
  return type === 'textarea' ? 20 * (numberOfLines || 3) : 56
}
