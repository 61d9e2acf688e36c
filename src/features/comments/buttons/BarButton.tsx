import { TouchableOpacity } from 'react-native'
import { Badge, getBadgeCount, Icon, View } from '@/uikit'

interface Props {
  qaTag: string
  icon: string
  tintColor?: 'primary' | 'red'
  count?: number
  onPress: () => void
}

export const BarButton = ({ qaTag, icon, tintColor, count = 0, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={qaTag}
    testID={qaTag}
    style={{ paddingHorizontal: 10, paddingVertical: 8 }}
    onPress={onPress}
  >
    <Icon name={icon} tintColor={tintColor} />
    {count > 0 && (
      <View style={corner}>
        <Badge size="xs" bordered backgroundColor="red" text={getBadgeCount(count)} />
      </View>
    )}
  </TouchableOpacity>
)

// On a phone, an absolute view without `left` and `right` is only as wide as the icon, which would break "137" into two
// lines.
const corner = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  alignItems: 'flex-end',
} as const
