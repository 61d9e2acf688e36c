import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { device } from '@/platform/device'
import { DateSpinner, pickDate } from '@/platform/pickers'
import { Icon } from '../../core/primitives/Icon'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors, type PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { formatDate } from '../../core/utils/formatDate'
import { ModalSlider } from '../modals/ModalSlider'
import { CalendarGlyph } from './CalendarGlyph'
import { FieldError } from './FieldError'
import { FieldLabel } from './FieldLabel'
import { fieldPressableStyle } from './fieldPressableStyle'
import { InputableContainer } from './InputableContainer'

export interface DateTimePickerProps {
  mode?: 'date' | 'time'
  value?: Date
  onChange?: (date: Date) => void
  minDate?: Date
  maxDate?: Date
  /** Shown instead of `value`, so pass it only as long as the reader hasn't chosen a date. */
  placeholder?: string
  /** iOS: the colour of the texts in the spinner. */
  textColor?: PaletteName
  /** iOS: the background colour of the sheet around the spinner. */
  sliderColor?: PaletteName
  label?: string
  required?: boolean
  helperText?: string
  errorText?: string
  disabled?: boolean
}

/** A labelled field for a date or a time. */
export function DateTimePicker(props: DateTimePickerProps) {
  const { mode = 'date', value, onChange, placeholder, label, errorText, disabled } = props
  const { common, scheme, formInput } = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  const { text } = disabled ? formInput.disabled : formInput.default
  const isSpinner = device.systemName === 'ios'
  const choice = value && { value, mode, minimum: props.minDate, maximum: props.maxDate }

  const open = async () => {
    if (!choice || isOpen) return
    setIsOpen(true)
    if (isSpinner) return
    const date = await pickDate(choice)
    setIsOpen(false)
    if (date) onChange?.(date)
  }
  const close = () => setIsOpen(false)

  return (
    <View>
      <FieldLabel label={label} required={props.required} helperText={props.helperText} />
      <InputableContainer disabled={disabled} borderColor={errorText ? 'red' : scheme.input.border}>
        <TouchableOpacity
          accessibilityRole="button"
          disabled={disabled}
          style={fieldPressableStyle}
          onPress={open}
        >
          <Text color={placeholder ? formInput.default.placeholder : text}>
            {placeholder || formatValue(value, mode)}
          </Text>
        </TouchableOpacity>
        <View paddingX={12}>
          {mode === 'time' ? (
            <Icon name="clock" tintColor={text} />
          ) : (
            <CalendarGlyph color={colors[text]} />
          )}
        </View>
      </InputableContainer>
      {isSpinner && choice && (
        <ModalSlider
          isVisible={isOpen}
          height="30%"
          sliderColor={props.sliderColor}
          onBackdropPress={close}
          onSwipeComplete={close}
        >
          <DateSpinner
            {...choice}
            onChange={date => onChange?.(date)}
            color={colors[props.textColor ?? common.component.text]}
            style={{ flex: 1, alignSelf: 'center' }}
          />
        </ModalSlider>
      )}
      <FieldError>{errorText}</FieldError>
    </View>
  )
}

function formatValue(value: Date | undefined, mode: 'date' | 'time') {
  if (!value) return ''
  if (mode === 'time') return `${value.getHours()}:${value.getMinutes()}`
  return formatDate(value, undefined, { withoutDistance: true })
}
