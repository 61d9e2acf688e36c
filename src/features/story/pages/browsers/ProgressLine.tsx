import { View } from 'react-native'
import { useWindowSize } from '@/platform/window'

/** A line that grows while a page is loading. `progress` is from 0 to 1, and at 1 the line is hidden. */
export function ProgressLine({ progress, edge }: { progress: number; edge: 'top' | 'bottom' }) {
  const { width } = useWindowSize()
  if (progress >= 1) return null
  return (
    <View
      style={{
        position: 'absolute',
        zIndex: 1,
        left: 0,
        [edge]: 0,
        height: 2.5,
        width: width * progress,
        backgroundColor: '#00A1B0',
      }}
    />
  )
}
