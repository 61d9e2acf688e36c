import { Switch as NativeSwitch, type SwitchProps as NativeSwitchProps, View } from 'react-native'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

export interface SwitchProps extends NativeSwitchProps {
  checked?: boolean
  qaTag?: string
}

/** The system's switch. Changes are reported by `onValueChange` or `onChange`. */
export function Switch({ checked = false, qaTag, ...others }: SwitchProps) {
  const { scheme } = useTheme()
  const on = others.disabled ? scheme.accentLight : scheme.accent
  // React Native Web has another prop for the thumb's colour while the switch is on.
  const browserThumb = { activeThumbColor: colors.white }
  return (
    <View style={{ alignItems: 'flex-start', opacity: others.disabled ? 0.8 : 1 }}>
      <NativeSwitch
        accessible
        accessibilityLabel={qaTag}
        value={checked}
        trackColor={{ false: colors[scheme.input.disabledBackground], true: colors[on] }}
        thumbColor={colors.white}
        {...browserThumb}
        {...others}
      />
    </View>
  )
}
