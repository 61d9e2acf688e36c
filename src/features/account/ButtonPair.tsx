import { useWindowSize } from '@/platform/window'
import { Button, type ButtonProps, View } from '@/uikit'

const NARROW_WINDOW = 360

/**
 * Two buttons side by side, of equal width. On a narrow phone they are small, so that their labels stay on one line.
 */
export function ButtonPair({ left, right }: { left: ButtonProps; right: ButtonProps }) {
  const size = useWindowSize().width < NARROW_WINDOW ? 'small' : undefined
  return (
    <View flexDirection="row">
      <View flex={1} marginRight={8}>
        <Button variant="line" block size={size} {...left} />
      </View>
      <View flex={1}>
        <Button variant="primary" block size={size} {...right} />
      </View>
    </View>
  )
}
