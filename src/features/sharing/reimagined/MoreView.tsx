import { BaseButton, Icon, Text, useTheme, View } from '@/uikit2'
import { getShareItems, type ShareKey } from './getShareItems'

interface Props {
  shareConfig: ReadonlySet<ShareKey>
  shareActionHandler: (key: ShareKey) => void
}

/** The sheet with all ways to share. */
export function MoreView({ shareConfig, shareActionHandler }: Props) {
  const { text } = useTheme().common.component
  return (
    <View paddingTop={20} style={{ paddingBottom: 30 }}>
      <Text size="large" fontWeight="bold" marginLeft={16}>
        Bagikan
      </Text>
      <View flexDirection="row" flexWrap="wrap">
        {getShareItems(shareConfig).map(({ key, title, icon, qaTag }) => (
          <View key={key} marginTop={16} style={cellStyle}>
            <BaseButton qaTag={qaTag} onClick={() => shareActionHandler(key)} style={buttonStyle}>
              <Icon name={icon} size="large" tintColor={text} />
              <Text textAlign="center">{title}</Text>
            </BaseButton>
          </View>
        ))}
      </View>
    </View>
  )
}

// Four in a row, or fewer with a larger font size.
const cellStyle = { minWidth: '25%' } as const
const buttonStyle = { alignItems: 'center', gap: 8, paddingHorizontal: 2 } as const
