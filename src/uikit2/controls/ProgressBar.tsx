import type { ColorName } from '../primitives/colors'
import { View } from '../primitives/View'

/** A bar that is filled to `progress` per cent. */
export function ProgressBar({
  progress = 0,
  barColor = 'cyan50',
}: {
  progress?: number
  barColor?: ColorName
}) {
  return (
    <View
      width="100%"
      height={8}
      borderRadius={8}
      overflow="hidden"
      backgroundColorScheme="secondary"
    >
      <View width={`${progress}%`} height={8} backgroundColor={barColor} />
    </View>
  )
}
