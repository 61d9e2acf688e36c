import { Badge, Space, Text } from '@/uikit'

const sizes = ['xs', 'small', 'default', 'big'] as const

export default function FirstBadge() {
  return (
    <Space direction="vertical" size={12}>
      {sizes.map(size => (
        <Space key={size} direction="horizontal" size="small" flexAlignItems="center">
          <Badge size={size} text="12" backgroundColor="red" />
          <Badge size={size} text="15rb" backgroundColor="red" bordered />
          <Badge size={size} backgroundColor="cyan" />
          <Badge size={size} icon="check" backgroundColor="green" />
          <Badge
            size={size}
            icon="lock"
            iconPosition="left"
            text="Premium"
            backgroundColor="blue"
          />
          <Badge
            size={size}
            icon="lock"
            iconPosition="right"
            text="Kanan"
            backgroundColor="gray50"
          />
        </Space>
      ))}
      <Badge
        text="Setengah"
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
    </Space>
  )
}
