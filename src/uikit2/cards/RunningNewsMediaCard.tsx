import type { ReactNode } from 'react'
import { useRelativeTimeText } from '@/uikit/core/utils/useRelativeTimeText'
import { Text } from '../primitives/Text'
import { useTheme } from '../primitives/ThemeProvider'
import { View } from '../primitives/View'
import { formatDate } from '../utils/formatDate'

export interface RunningNewsMediaCardProps {
  date: Date | string | 'last-update'
  children?: ReactNode
}

/** One entry of a timeline, with a mark on its vertical line. */
export function RunningNewsMediaCard({ date, children }: RunningNewsMediaCardProps) {
  const { scheme } = useTheme()
  const time = useRelativeTimeText(() =>
    date === 'last-update' ? 'Update terbaru' : formatTime(date),
  )
  return (
    <View width="100%" flexDirection="row">
      <View width={10} flexDirection="column" flexAlignItems="center">
        <View width={1} flex={1} backgroundColor={scheme.separator} />
      </View>
      <View flex={1} flexDirection="column" paddingLeft={20} paddingY={20}>
        <View flexDirection="row" flexAlignItems="center" style={ontoLine}>
          <View width={7} height={7} marginRight={20} backgroundColor="red50" style={diamond} />
          <Text color="red50">{time}</Text>
        </View>
        <View width="100%" paddingTop={20}>
          {children}
        </View>
      </View>
    </View>
  )
}

function formatTime(date: Date | string) {
  return formatDate(date, 'd MMM yyyy HH:mm', {
    withTimeZoneSuffix: true,
    withAfterwardsCopyIfLessThanOneDay: true,
  })
}

const ontoLine = { marginLeft: -28 }
const diamond = { transform: [{ rotate: '45deg' }] }
