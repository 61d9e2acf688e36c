import { keepFocus } from '@/platform/textField'
import { Button, type ButtonProps, View } from '@/uikit'

/**
 * Keeps the focus in the field. Otherwise a press would blur it, and its validation error would move the button away.
 */
export const SubmitButton = (props: ButtonProps) => (
  <View marginTop={8} {...keepFocus}>
    <Button variant="primary" block {...props} />
  </View>
)
