import { View } from '../../core/primitives/View'
import type { PaletteName } from '../../core/theme/colors'
import { useTheme } from '../../core/theme/ThemeProvider'

interface ProgressBarProps {
  /** The progress in percent. */
  progress?: number
  barColor?: PaletteName
}

export function ProgressBar({ progress = 0, barColor }: ProgressBarProps) {
  const { scheme } = useTheme()
  return (
    <View
      accessibilityRole="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: progress }}
      height={8}
      borderRadius={8}
      backgroundColorScheme="secondary"
    >
      <View
        height="100%"
        borderRadius={5}
        backgroundColor={barColor || scheme.accent}
        style={{ width: `${progress}%` }}
      />
    </View>
  )
}
