import type { ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'

/** Makes the touch area larger than the icon, without moving the icon. */
export const touchMargin = { padding: 10, margin: -10 } as const

interface Props {
  name: string
  onPress: () => void
  children: ReactNode
}

export const HeaderButton = ({ name, onPress, children }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={name}
    testID={name}
    style={touchMargin}
    onPress={onPress}
  >
    {children}
  </TouchableOpacity>
)
