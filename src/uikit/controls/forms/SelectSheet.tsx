import { useState } from 'react'
import { TouchableOpacity } from 'react-native'
import { type Option, OptionPicker } from '@/platform/pickers'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'
import { ModalSlider } from '../modals/ModalSlider'
import { fieldPressableStyle } from './fieldPressableStyle'

interface SelectSheetProps<Value extends string | number> {
  options: Option<Value>[]
  value?: Value | null
  onPick: (value: Value) => void
  onOpen?: () => void
  disabled?: boolean
}

/** The select field on iOS. Its options are shown in a bottom sheet. */
export function SelectSheet<Value extends string | number>(props: SelectSheetProps<Value>) {
  const { options, value, onPick, onOpen, disabled } = props
  const { formInput } = useTheme()
  const { text } = disabled ? formInput.disabled : formInput.default
  const [isOpen, setIsOpen] = useState(false)
  const chosen = options.find(option => option.value === value)
  const open = () => {
    onOpen?.()
    setIsOpen(true)
  }
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        disabled={disabled}
        style={fieldPressableStyle}
        onPress={open}
      >
        <Text color={text}>{chosen?.label ?? (value ? String(value) : options[0].label)}</Text>
      </TouchableOpacity>
      <ModalSlider
        isVisible={isOpen}
        height="30%"
        hideHandler
        disableSwipe
        onBackdropPress={() => setIsOpen(false)}
      >
        <View flex={1} paddingBottom={20}>
          <OptionPicker
            options={options}
            value={value ?? options[0].value}
            onChange={onPick}
            color={colors[text]}
            style={{ flex: 1 }}
          />
        </View>
      </ModalSlider>
    </>
  )
}
