import { keepFocus } from '@/platform/textField'
import { Button, type ButtonProps, View } from '@/uikit'

/** Leaves the focus in the field: a message that appears as it leaves would push the button away. */
export const SubmitButton = (props: ButtonProps) => (
  <View marginTop={8} {...keepFocus}>
    <Button variant="primary" block {...props} />
  </View>
)
