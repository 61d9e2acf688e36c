import { ActivityIndicator } from 'react-native'
import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'
import { colors, type PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

interface LoadingDotProps {
  /** "INDICATOR" shows the system's spinner, anything else a short text. */
  type?: string
  color?: PaletteName
}

export function LoadingDot({ type, color }: LoadingDotProps) {
  const { scheme } = useTheme()
  if (type === 'INDICATOR') {
    return (
      <View marginY={2}>
        <ActivityIndicator color={colors[color || scheme.secondary]} />
      </View>
    )
  }
  return (
    <View marginBottom={6}>
      <Text size="small" fontWeight="medium" colorScheme="secondary">
        Sedang memuat
      </Text>
    </View>
  )
}
