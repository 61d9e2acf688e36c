import { Pressable } from 'react-native'
import { clipboard } from '@/platform/clipboard'
import { dialogs } from '@/platform/dialogs'
import { Icon, Separator, Text, View } from '@/uikit'

export interface DeveloperInfoRowProps {
  title: string
  description?: string
  value: string
  /** By default a tap copies the value. */
  action?: () => void
}

export function DeveloperInfoRow({ title, description, value, action }: DeveloperInfoRowProps) {
  const copy = () =>
    clipboard.setText(value).then(
      () => dialogs.alert(`${title} copied`, value),
      () => dialogs.alert(`${title} could not be copied`, value),
    )
  return (
    <View>
      <Text fontWeight="medium">{title}</Text>
      {description && <Text size="small">{description}</Text>}
      <View flexDirection="row" flexAlignItems="center" flexJustifyContent="space-between">
        <View flex={1}>
          <Text size="small">{value}</Text>
        </View>
        <Pressable accessibilityRole="button" accessibilityLabel={title} onPress={action ?? copy}>
          <View padding={8}>
            <Icon
              name={action ? 'chevron-next' : 'copy-gray'}
              size="small"
              tintColor={action && 'primary'}
            />
          </View>
        </Pressable>
      </View>
      <Separator />
    </View>
  )
}
