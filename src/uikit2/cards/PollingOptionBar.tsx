import Animated from 'react-native-reanimated'
import { colors } from '../primitives/colors'
import { useTheme } from '../primitives/ThemeProvider'

/** The coloured bar of a poll option. It grows from left to right when it mounts. */
export function PollingOptionBar() {
  const { scheme } = useTheme()
  return (
    <Animated.View style={[growing, { backgroundColor: colors[scheme.backgroundHighlighted] }]} />
  )
}

const growing = {
  flex: 1,
  transformOrigin: 'left',
  animationName: { from: { transform: [{ scaleX: 0 }] }, to: { transform: [{ scaleX: 1 }] } },
  animationDuration: 200,
} as const
