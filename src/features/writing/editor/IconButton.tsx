import { Pressable } from 'react-native'
import { Icon, type PaletteName, useTheme } from '@/uikit'

interface Props {
  icon: string
  /** For screen readers. */
  label: string
  color?: PaletteName
  disabled?: boolean
  /** The state of a toggle button. */
  isOn?: boolean
  width?: number
  onPress: () => void
}

export function IconButton({ icon, label, color, disabled, isOn, width = 42, onPress }: Props) {
  const { common } = useTheme()
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-selected={isOn}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [box, { width, opacity: disabled ? 0.3 : pressed ? 0.6 : 1 }]}
    >
      <Icon name={icon} tintColor={color ?? common.component.text} />
    </Pressable>
  )
}

const box = { height: 48, alignItems: 'center', justifyContent: 'center' } as const
