import { Badge } from '../controls/Badge'
import type { Space } from '../primitives/spaces'
import { View } from '../primitives/View'
import { type MediaBadge, MediaBadgeConfigMap } from './mediaBadges'

interface MediaBadgeRowProps {
  badges?: ReadonlySet<string>
  hidden?: boolean
  paddingBottom?: Space
}

const keys = Object.keys(MediaBadgeConfigMap) as MediaBadge[]

export function MediaBadgeRow({ badges, hidden, paddingBottom }: MediaBadgeRowProps) {
  const shown = keys.filter(key => badges?.has(key))
  if (hidden || shown.length === 0) return null
  return (
    <View flexDirection="row" flexWrap="wrap" flexGap={8} paddingBottom={paddingBottom}>
      {shown.map(key => {
        const { text, color, type } = MediaBadgeConfigMap[key]
        return (
          <Badge key={key} size="small" color={color} type={type}>
            {text}
          </Badge>
        )
      })}
    </View>
  )
}
