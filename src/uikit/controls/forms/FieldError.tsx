import { Text } from '../../core/primitives/Text'
import { View } from '../../core/primitives/View'

/** The error message below a field. */
export function FieldError({ children }: { children?: string }) {
  if (!children) return null
  return (
    <View marginTop={6}>
      <Text size="small" color="red">
        {children}
      </Text>
    </View>
  )
}
