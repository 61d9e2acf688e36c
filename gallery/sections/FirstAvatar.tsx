/*
 * Shows avatars in rising sizes, then with different mixes of picture and name down to neither,
 * and last as a group. Everything is fixed data, and the lists double as React keys, so their
 * entries must stay distinct.
 */
import { Avatar, AvatarGroup, Icon, Space, View } from '@/uikit'
import { picture } from '../pictures'
import { Sample } from '../Sample'

/**
 * The order here is the order in the row, and the literal types let an entry be passed as `size`.
 */
const sizes = ['micro', 'mini', 'small', 'medium', 'big', 'extra-big'] as const
/**
 * The second sample takes the first three, the group takes all four.
 */
const names = ['Sari Wulandari', 'Bagus Pratama', 'Citra Lestari', 'Dewi Anggraini']

export default function FirstAvatar() {
  // The loop hands the same badge to each size, including those below medium; no size is singled
  // out here.
  return (
    <>
      <Sample name="Avatar: sizes, with a badge from medium on">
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
      </Sample>
      <Sample name="Avatar: with and without a picture or a name">
        <Space direction="horizontal" size="small">
          {names.slice(0, 3).map(name => (
            <Avatar key={name} name={name} bordered />
          ))}
          <Avatar src={picture('potret-sari')} bordered />
          <Avatar src={picture('potret-sari')} name="Sari" placeholder />
          <Avatar square name="daun" />
          <Avatar />
        </Space>
      </Sample>
      <Sample name="AvatarGroup">
        <View paddingLeft={12}>
          <AvatarGroup>
            {names.map(name => (
              <Avatar key={name} size="mini" name={name} bordered />
            ))}
          </AvatarGroup>
        </View>
      </Sample>
    </>
  )
}
