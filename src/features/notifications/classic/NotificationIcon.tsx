import { View } from 'react-native'
import { Badge, Icon } from '@/uikit'

export const NotificationIcon = ({ counter }: { counter: number }) => (
  <View>
    <Icon name="notification" tintColor="primary" size="large" />
    {counter > 0 && (
      // Without a fixed width the badge would shrink to the space that is left within the icon.
      <View style={{ position: 'absolute', top: -5, left: 12, width: 40 }} pointerEvents="none">
        <NotificationDotBadgeWithCounter counter={counter} />
      </View>
    )}
  </View>
)

interface BadgeProps {
  counter: number
  maxValue?: number
}

export const NotificationDotBadgeWithCounter = ({ counter, maxValue = 99 }: BadgeProps) =>
  counter > 0 && (
    <Badge
      size="xs"
      color="white"
      backgroundColor="redDark"
      bordered
      borderColor="white"
      text={counter > maxValue ? `${maxValue}+` : counter}
    />
  )
