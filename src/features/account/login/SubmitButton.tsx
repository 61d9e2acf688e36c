import { keepFocus } from '@/platform/textField'
import { Button, type ButtonProps } from '@/uikit/controls/buttons/Button'
import { View } from '@/uikit/core/primitives/View'

/** Leaves the focus in the field: a message that appears as it leaves would push the button away. */
export const SubmitButton = (props: ButtonProps) => (
  <View marginTop={8} {...keepFocus}>
    <Button variant="primary" block {...props} />
  </View>
)
