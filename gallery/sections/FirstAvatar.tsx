import { settings } from '@/settings'
import { Avatar, AvatarGroup, Icon, Space, View } from '@/uikit'

const sizes = ['micro', 'mini', 'small', 'medium', 'big', 'extra-big'] as const
const names = ['Sari Wulandari', 'Bagus Pratama', 'Citra Lestari', 'Dewi Anggraini']

const portrait = `${settings.PUBLIC_CDN_HOST}/image/upload/v1/potret-sari.jpg`

export default function FirstAvatar() {
  return (
    <Space direction="vertical" size={12}>
      <Space direction="horizontal" size="small" flexAlignItems="flex-end">
        {sizes.map(size => (
          <Avatar
            key={size}
            size={size}
            name="Sari Wulandari"
            badge={<Icon name="verified" size="m-small" />}
          />
        ))}
      </Space>
      <Space direction="horizontal" size="small">
        {names.map(name => (
          <Avatar key={name} name={name} bordered />
        ))}
        <Avatar src={portrait} bordered />
        <Avatar square name="daun" />
        <Avatar />
      </Space>
      <View paddingLeft={12}>
        <AvatarGroup>
          {names.map(name => (
            <Avatar key={name} size="mini" name={name} bordered />
          ))}
        </AvatarGroup>
      </View>
    </Space>
  )
}
