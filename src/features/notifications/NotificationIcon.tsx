import { View } from 'react-native'
import type { CurrentUser } from '@/core/data/types'
import { Badge, Icon } from '@/uikit'

interface Props {
  user?: CurrentUser | null
  counter: number
}

export const NotificationIcon = ({ counter }: Props) => (
  <View>
    <Icon name="notification" tintColor="primary" />
    {counter > 0 && (
      <View style={{ position: 'absolute', top: -8, right: -8 }}>
        <Badge size="small" backgroundColor="redDark">
          {counter > 99 ? '99+' : String(counter)}
        </Badge>
      </View>
    )}
  </View>
)
