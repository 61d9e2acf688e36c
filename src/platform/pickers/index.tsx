import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { Picker } from '@react-native-picker/picker'
import type { DateChoice, DateSpinnerProps, OptionPickerProps } from './types'

export * from './types'

/** The date or time dialog of Android and the browser. Answers null when it closes without a choice. */
export function pickDate({ value, mode = 'date', minimum, maximum }: DateChoice) {
  return new Promise<Date | null>(resolve =>
    DateTimePickerAndroid.open({
      value,
      mode,
      is24Hour: true,
      minimumDate: minimum,
      maximumDate: maximum,
      onValueChange: (_, date) => resolve(date),
      onDismiss: () => resolve(null),
      // The dialog can't open while the app is on its way out of sight.
      onError: () => resolve(null),
    }),
  )
}

/** iOS draws its date wheels inside a page; elsewhere use `pickDate`. */
export function DateSpinner({ onChange, minimum, maximum, color, ...rest }: DateSpinnerProps) {
  return (
    <DateTimePicker
      {...rest}
      display="spinner"
      textColor={color}
      minimumDate={minimum}
      maximumDate={maximum}
      onChange={(_event, date) => date && onChange(date)}
    />
  )
}

/** The chosen option, and the list of all at a press. */
export function OptionPicker<Value extends string | number>(props: OptionPickerProps<Value>) {
  const { options, value, onChange, disabled, color, style, textStyle } = props
  return (
    <Picker<Value>
      selectedValue={value}
      onValueChange={onChange}
      enabled={!disabled}
      dropdownIconColor={color}
      style={[{ color }, textStyle, style]}
      itemStyle={textStyle}
      accessibilityLabel={props.accessibilityLabel}
      testID={props.testID}
    >
      {options.map(option => (
        <Picker.Item key={option.value} label={option.label} value={option.value} color={color} />
      ))}
    </Picker>
  )
}
