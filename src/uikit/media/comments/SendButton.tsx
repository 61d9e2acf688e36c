import { ActivityIndicator, TouchableOpacity } from 'react-native'
import { Icon } from '../../core/primitives/Icon'
import { colors } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

interface Props {
  isEnabled: boolean
  isLoading?: boolean
  qaTag?: string
  onPress: () => void
}

export function SendButton({ isEnabled, isLoading, qaTag, onPress }: Props) {
  const { scheme, comment } = useTheme()
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={qaTag}
      aria-disabled={!isEnabled}
      aria-busy={isLoading}
      testID={qaTag}
      disabled={!isEnabled}
      onPress={onPress}
      style={[
        styles.circle,
        {
          borderColor: colors[isEnabled ? scheme.accent : scheme.border],
          backgroundColor: colors[comment.editor.submitBackground],
        },
      ]}
    >
      {isLoading ? (
        <ActivityIndicator color={colors[scheme.accent]} />
      ) : (
        <Icon name="submit" size="small" tintColor={isEnabled ? 'cyan' : 'gray50'} />
      )}
    </TouchableOpacity>
  )
}

const styles = {
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
} as const
