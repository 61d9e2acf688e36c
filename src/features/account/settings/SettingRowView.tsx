import { useTracking } from '@/tracking/layer'
import { Badge, Icon, ListItem, View } from '@/uikit'
import type { SettingRow } from './composeSettingSections'

export function SettingRowView({ row }: { row: SettingRow }) {
  const { trackEvent } = useTracking()
  const badge = row.isVerified !== undefined && (
    <Badge
      size="xs"
      text={row.isVerified ? 'Terverifikasi' : 'Belum verifikasi'}
      backgroundColor={row.isVerified ? 'green' : 'red'}
      textStyle={{ fontWeight: 'medium', textAlign: 'center' }}
    />
  )
  return (
    <ListItem
      qaTag="profile-settings-card"
      to={row.to}
      onPress={() => row.event && trackEvent({ name: row.event })}
      data={{ title: row.title, subTitle: row.subTitle, titleAddon: badge }}
      leftAddon={
        <View>
          <Icon name={row.icon} tintColor="primary" />
          {row.needsAttention && (
            <View
              width={8}
              height={8}
              borderRadius={4}
              backgroundColor="red"
              style={{ position: 'absolute', top: 0, right: 0 }}
            />
          )}
        </View>
      }
    />
  )
}
