import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { Picker } from '@react-native-picker/picker'
import { Platform } from 'react-native'
import type { DateChoice, DateSpinnerProps, OptionPickerProps } from './types'

export * from './types'

/** Opens the date or time dialog of Android or the browser. Resolves to null if it is closed without a choice. */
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
      // Called if the app is just going into the background.
      onError: () => resolve(null),
    }),
  )
}

/** The date wheels of iOS, which are part of the page. On other systems use `pickDate`. */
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

/** Shows the selected option, and opens the list of all options. */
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
        <Picker.Item
          key={option.value}
          label={option.label}
          value={option.value}
          // Android shows the options in a system dialog. It is dark in dark mode, also for a field that is always light.
          color={Platform.OS === 'ios' ? color : undefined}
        />
      ))}
    </Picker>
  )
}
