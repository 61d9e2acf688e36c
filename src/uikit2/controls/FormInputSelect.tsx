import type { ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { SheetHeight } from '@/platform/bottomSheet'
import { Text } from '../primitives/Text'
import { View } from '../primitives/View'
import { useBottomSheetContext } from './BottomSheetProvider'
import { FormLabel, type FormLabelProps } from './FormLabel'
import { InputContainer } from './InputContainer'

interface SelectOption {
  label: string
  value: string
}

export interface FormInputSelectProps extends Omit<FormLabelProps, 'children'> {
  options: readonly SelectOption[]
  value?: SelectOption | null
  onChange?: (option: SelectOption) => void
  /** Called for a tap on the field, before the options open. */
  onClick?: () => void
  /** The height of the bottom sheet. By default it is as high as the options. */
  height?: SheetHeight
  /** Rendered in place of the field. A tap on it opens the options, too. */
  children?: ReactNode
}

export function FormInputSelect({
  options,
  value,
  onChange,
  onClick,
  height,
  children,
  ...texts
}: FormInputSelectProps) {
  const { bottomSheetRef } = useBottomSheetContext()
  const open = () => {
    const sheet = bottomSheetRef?.current
    if (!sheet) return
    onClick?.()
    sheet.present({
      Component: OptionList,
      props: { options, value, onChange, onClose: sheet.dismiss },
      options: height ? { mode: 'fixed-height', height } : { mode: 'dynamic' },
    })
  }
  return (
    <TouchableOpacity onPress={open} accessibilityRole="button">
      {children ?? (
        <FormLabel {...texts}>
          <InputContainer
            alignItems="center"
            addOnRight={{ content: 'chevron-down' }}
            input={
              value?.label ? (
                <Text>{value.label}</Text>
              ) : (
                <Text colorScheme="placeholder">Select Option</Text>
              )
            }
          />
        </FormLabel>
      )}
    </TouchableOpacity>
  )
}

interface OptionListProps extends Pick<FormInputSelectProps, 'options' | 'value' | 'onChange'> {
  onClose: () => void
}

function OptionList({ options, value, onChange, onClose }: OptionListProps) {
  const marginBottom = Math.max(useSafeAreaInsets().bottom, 20)
  return (
    <View style={{ marginBottom }}>
      {options.map(option => (
        <TouchableOpacity
          key={`input-select-option-${option.value}`}
          accessibilityRole="menuitem"
          onPress={() => {
            onChange?.(option)
            onClose()
          }}
        >
          <View
            flexDirection="row"
            paddingX={20}
            paddingY={16}
            backgroundColorScheme={option.value === value?.value ? 'highlighted' : undefined}
          >
            <Text>{option.label}</Text>
          </View>
        </TouchableOpacity>
      ))}
    </View>
  )
}
