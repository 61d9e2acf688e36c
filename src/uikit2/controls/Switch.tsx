import { Switch as NativeSwitch } from 'react-native'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'

export interface SwitchProps {
  checked?: boolean
  /** Called with the new state. The caller has to pass it back as `checked`. */
  onChange?: (checked: boolean) => void
  disabled?: boolean
  qaTag?: string
}

export function Switch({ checked = false, onChange, disabled = false, qaTag = '' }: SwitchProps) {
  const { scheme } = useTheme()
  return (
    <View opacity={disabled ? 80 : undefined}>
      <NativeSwitch
        value={checked}
        onValueChange={onChange}
        disabled={disabled}
        accessible
        accessibilityLabel={qaTag}
        testID={qaTag || undefined}
        trackColor={{ false: colors.gray30, true: colors[scheme.link2] }}
        thumbColor={colors.white}
        // React Native Web has another prop for the thumb's colour while the switch is on.
        {...{ activeThumbColor: colors.white }}
        style={{ alignSelf: 'flex-start' }}
      />
    </View>
  )
}
