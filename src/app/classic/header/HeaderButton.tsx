import type { ReactNode } from 'react'
import { TouchableOpacity } from 'react-native'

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
    onPress={onPress}
  >
    {children}
  </TouchableOpacity>
)
