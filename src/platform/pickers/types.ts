import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

export interface DateChoice {
  value: Date
  /** Default "date". */
  mode?: 'date' | 'time'
  minimum?: Date
  maximum?: Date
}

export interface DateSpinnerProps extends DateChoice {
  onChange: (value: Date) => void
  color?: string
  style?: StyleProp<ViewStyle>
  testID?: string
}

export interface Option<Value extends string | number = string> {
  label: string
  value: Value
}

export interface OptionPickerProps<Value extends string | number = string> {
  options: Option<Value>[]
  value?: Value
  onChange: (value: Value, index: number) => void
  disabled?: boolean
  color?: string
  style?: StyleProp<TextStyle>
  textStyle?: StyleProp<TextStyle>
  accessibilityLabel?: string
  testID?: string
}
