/*
 * Repeats one row of badges for each size, so that the same contents can be compared between
 * sizes, and then shows single badges with other fills, corners and contents. It has no state, and
 * the sizes also serve as keys.
 */
import { Badge, Space, Text } from '@/uikit'
import { Sample } from '../Sample'

/**
 * Adding a size here adds a whole sample with its five badges.
 */
const sizes = ['xs', 'small', 'default', 'big'] as const

export default function FirstBadge() {
  // The third badge in each row has neither text nor icon, which shows the bare shape. The last
  // badge of the page passes its content as children instead of `text`.
  return (
    <>
      {sizes.map(size => (
        <Sample key={size} name={`Badge: ${size}`}>
          <Space direction="horizontal" size="small" flexAlignItems="center">
            <Badge size={size} text="12" backgroundColor="red" />
            <Badge size={size} text="15rb" backgroundColor="red" bordered />
            <Badge size={size} backgroundColor="cyan" />
            <Badge size={size} icon="check" backgroundColor="green" />
            <Badge size={size} icon="lock" iconPosition="left" text="Plus" backgroundColor="blue" />
          </Space>
        </Sample>
      ))}
      <Sample name="Badge: fills, corners and content">
        <Badge icon="lock" iconPosition="right" text="Ikon di kanan" backgroundColor="gray50" />
        <Badge
          text="Setengah tembus"
          backgroundColor="red"
          opacity={0.5}
          containerStyle={{ borderRadius: 4 }}
        />
        <Badge text="Warna konten" customColor={{ background: '#FFE08A', text: '#5C4400' }} />
        <Badge backgroundColor="transparent" text="Tanpa isi" color="default" />
        <Badge backgroundColor="purple">
          <Text size="micro" color="white">
            7
          </Text>
        </Badge>
      </Sample>
    </>
  )
}
