import type { CSSProperties } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { openBrowserDialog } from '../browserDialog'
import type { DateChoice, DateSpinnerProps, OptionPickerProps } from './types'

export * from './types'

export function pickDate(choice: DateChoice) {
  const { mode = 'date' } = choice
  const input = document.createElement('input')
  input.type = mode
  input.value = textOf(choice.value, mode)
  if (choice.minimum) input.min = textOf(choice.minimum, mode)
  if (choice.maximum) input.max = textOf(choice.maximum, mode)
  input.setAttribute('aria-label', mode === 'date' ? 'Tanggal' : 'Waktu')
  return new Promise<Date | null>(resolve => {
    const cancel = () => resolve(null)
    openBrowserDialog({
      content: input,
      buttons: [
        { text: 'Batal', isSecondary: true, onPress: cancel },
        { text: 'OK', onPress: () => resolve(dateOf(input, choice)) },
      ],
      onDismiss: cancel,
    })
  })
}

export function DateSpinner({ onChange, color, style, testID, ...choice }: DateSpinnerProps) {
  const { mode = 'date', value, minimum, maximum } = choice
  return (
    <input
      type={mode}
      data-testid={testID}
      defaultValue={textOf(value, mode)}
      min={minimum && textOf(minimum, mode)}
      max={maximum && textOf(maximum, mode)}
      style={{ ...cssOf(style), color }}
      onChange={({ currentTarget }) => {
        const date = dateOf(currentTarget, choice)
        if (date) onChange(date)
      }}
    />
  )
}

export function OptionPicker<Value extends string | number>(props: OptionPickerProps<Value>) {
  const { options, value, onChange, disabled, color, style, textStyle } = props
  return (
    <select
      data-testid={props.testID}
      aria-label={props.accessibilityLabel}
      disabled={disabled}
      value={value}
      style={{ ...plainSelect, color, ...cssOf(textStyle), ...cssOf(style) }}
      onChange={({ currentTarget: { selectedIndex } }) =>
        onChange(options[selectedIndex].value, selectedIndex)
      }
    >
      {options.map(option => (
        <option key={option.value} value={option.value}>
          {option.label}
        </option>
      ))}
    </select>
  )
}

/** The box around the element already has a border and an arrow. */
const plainSelect = {
  appearance: 'none',
  width: '100%',
  minHeight: 44,
  padding: '0 10px',
  border: 0,
  background: 'transparent',
  font: "16px 'Open Sans', sans-serif",
} as const

const cssOf = (style: StyleProp<TextStyle | ViewStyle>) =>
  StyleSheet.flatten(style) as CSSProperties

/** The `value` of an `<input>` for a date or a time, in the local time zone. */
function textOf(date: Date, mode: 'date' | 'time') {
  const two = (part: number) => String(part).padStart(2, '0')
  return mode === 'time'
    ? `${two(date.getHours())}:${two(date.getMinutes())}`
    : `${date.getFullYear()}-${two(date.getMonth() + 1)}-${two(date.getDate())}`
}

/** `value` with the chosen date or time. Null if the field is empty or its value isn't allowed. */
function dateOf(input: HTMLInputElement, { value, mode = 'date' }: DateChoice) {
  if (!input.value || !input.validity.valid) return null
  const date = new Date(value)
  const [first, second, third] = input.value.split(/[-:]/).map(Number)
  if (mode === 'time') date.setHours(first, second, 0, 0)
  else date.setFullYear(first, second - 1, third)
  return date
}
