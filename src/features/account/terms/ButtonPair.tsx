import { Button, type ButtonProps } from '@/uikit/controls/buttons/Button'
import { View } from '@/uikit/core/primitives/View'

/** Two answers side by side, of equal width. */
export const ButtonPair = ({ left, right }: { left: ButtonProps; right: ButtonProps }) => (
  <View flexDirection="row">
    <View flex={1} marginRight={8}>
      <Button variant="line" block {...left} />
    </View>
    <View flex={1}>
      <Button variant="primary" block {...right} />
    </View>
  </View>
)
